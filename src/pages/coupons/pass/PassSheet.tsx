import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberOf } from '@/api/numeric';
import type { DayTicketProduct } from '@/api/ticketRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { infoPiece, lineNames } from '../tickets/ticketModel';

import type { PayType } from './passBill';
import { PayTile } from './PayTile';
import { PassInfoRow, PurchaseSheet } from './PurchaseSheet';

interface Props {
  visible: boolean;
  product?: DayTicketProduct;
  buy: (ticketTypeNo: string, payType: PayType) => Promise<void>;
  onClose: () => void;
  /** What "确认支付" does while no product is known; without it the button is disabled then. */
  onNoProduct?: () => void;
  /** Where the pass is valid, in place of the names of its lines. */
  lines?: string;
  /** Further rows, below the quantity. */
  children?: ReactNode;
}

const PAY_TYPES: PayType[] = ['1', '2'];

/** The terms of a pass and the ways to pay for it. The choice lasts while it is mounted. */
export function PassSheet(props: Props) {
  const { visible, product, buy, onClose, onNoProduct, lines, children } = props;
  const [payType, setPayType] = useState<PayType>('1');
  const note = infoPiece(product, 2);
  const pay = ({ ticketTypeNo }: DayTicketProduct) => {
    // The button can still be hit while the sheet slides away.
    if (!visible) return;
    onClose();
    return buy(ticketTypeNo, payType);
  };
  // Nobody orders at a price that they haven't seen.
  const payProduct = product && numberOf(product.truePrice) >= 0 ? () => pay(product) : undefined;
  return (
    <PurchaseSheet
      visible={visible}
      name={product?.ticketTypeName}
      price={product?.truePrice}
      onPay={product ? payProduct : onNoProduct}
      onClose={onClose}
    >
      <PassInfoRow leftText="购买数量" rightText="1" />
      {children}
      <PassInfoRow leftText="换乘优惠" rightText="不支持" />
      <PassInfoRow leftText="支付方式" />
      <View style={styles.tiles} role="radiogroup" aria-label="支付方式">
        {PAY_TYPES.map((type) => (
          <PayTile key={type} payType={type} isChosen={type === payType} onChoose={setPayType} />
        ))}
      </View>
      <PassInfoRow leftText="可乘坐线路" />
      <View style={styles.lines}>
        <Text style={styles.names}>{lines ?? lineNames(product?.lineNoList)}</Text>
      </View>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </PurchaseSheet>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: s(12) },
  lines: { padding: s(12), borderRadius: s(8), backgroundColor: colors.background },
  names: { fontSize: s(14), color: colors.secondaryText },
  note: { fontSize: s(12), color: colors.primary },
});
