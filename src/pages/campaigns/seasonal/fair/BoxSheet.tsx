/*
 * Draws the purchase sheet for one box, from an offer that may be new goods or an existing order.
 * It keeps no state: visibility, paying and closing are passed straight on to PurchaseSheet.
 */
import { View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { PayTile } from '@/pages/coupons/pass/PayTile';
import { PassInfoRow, PurchaseSheet } from '@/pages/coupons/pass/PurchaseSheet';
import { s } from '@/utils/scaleSize';

import { SquarePicture } from '../../kit/looks/SquarePicture';
import { texts } from '../../kit/looks/texts';

import type { BoxOffer } from './boxOrders';

interface Props {
  offer: BoxOffer;
  visible: boolean;
  onPay: () => Promise<void>;
  onClose: () => void;
}

export function BoxSheet({ offer, ...sheet }: Props) {
  // Used for the sheet and for the goods in its head, where it is set after the spread so that it
  // replaces an empty name.
  const name = offer.name || '0.1元购盲盒';
  return (
    <PurchaseSheet
      name={name}
      head={<Goods {...offer} name={name} />}
      payTitle={offer.orderId == null ? '确认支付' : '继续支付'}
      {...sheet}
    >
      <PassInfoRow leftText="购买数量" rightText="1" />
      <PassInfoRow leftText="支付方式" />
      <View style={texts.row}>
        <PayTile payType="1" isChosen />
      </View>
    </PurchaseSheet>
  );
}

/**
 * Prices are compared with null, so a price of 0 is shown, while an unknown one leaves no bare
 * currency sign.
 */
const Goods = ({ name, picture, price, marketPrice }: BoxOffer) => (
  <>
    <SquarePicture picture={picture || imgs.AgriculturalFair.blind_box2} size={s(70)} />
    <View style={texts.fill}>
      <Text style={texts.strong} role="heading">
        {name}
      </Text>
      <View style={texts.row}>
        {price != null && (
          <Text style={[texts.figure, { color: colors.primary }]}>{`¥ ${price}`}</Text>
        )}
        {marketPrice != null && <Text style={texts.struck}>{`¥ ${marketPrice}`}</Text>}
      </View>
    </View>
  </>
);
