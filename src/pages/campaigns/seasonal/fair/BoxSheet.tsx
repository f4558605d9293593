import { ActivityIndicator, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { PassInfoRow } from '@/pages/coupons/pass/PassInfoRow';
import { PayTile } from '@/pages/coupons/pass/PayTile';
import { PurchaseSheet } from '@/pages/coupons/pass/PurchaseSheet';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { Picture } from '../../kit/looks/Picture';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';

import type { BoxOffer } from './boxOrders';
import type { BoxPurchase } from './BoxPurchase';

/** The purchase sheet, and the cover that lies over the screen while the server is asked. */
export function BoxSheet({ purchase }: { purchase: BoxPurchase }) {
  const { offer = {}, isSheetOpen, isConfirming, covers } = useObserved(purchase.state);
  const name = offer.name || '0.1元购盲盒';
  const payTitle = offer.orderId == null ? '确认支付' : '继续支付';
  return (
    <>
      <PurchaseSheet
        visible={isSheetOpen}
        name={name}
        head={<Goods {...offer} name={name} />}
        payTitle={isConfirming ? '支付中...' : payTitle}
        onPay={isConfirming ? undefined : purchase.confirm}
        onClose={purchase.hide}
      >
        <PassInfoRow leftText="购买数量" rightText="1" />
        <PassInfoRow leftText="支付方式" />
        <View style={texts.row}>
          <PayTile payType="1" isChosen />
        </View>
      </PurchaseSheet>
      {covers > 0 && (
        <Overlay label="支付中">
          <Dimmed deep>
            <ActivityIndicator size="large" color={themes.fair.glow} />
          </Dimmed>
        </Overlay>
      )}
    </>
  );
}

const Goods = ({ name, picture, price, marketPrice }: BoxOffer) => (
  <>
    <Picture picture={picture || imgs.AgriculturalFair.blind_box2} size={s(70)} />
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
