/*
 * Shows one blind box with its price and takes the payment for it. The route's params feed two
 * separate paths: `loadGoods` fetches the picture, name and price, while `boxBill` turns the
 * mission ids into a bill. A tap on the button hands that bill to `payOnce`, with the bill's own
 * `tell` to report the verdict. Alipay is the one way of paying on offer, so its tile is fixed as
 * chosen.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MallGoodsDetail } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { payOnce } from '@/app/payments/payOnce';
import { useScreenLife } from '@/app/useScreenLife';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { PayTile } from '@/pages/coupons/pass/PayTile';
import { s } from '@/utils/scaleSize';

import { Accent } from '../../kit/looks/Accent';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { texts } from '../../kit/looks/texts';
import { loadGoods } from '../GoddessFeed';
import type { BoxPurchase } from '../goddessView';

import { boxBill } from './boxBill';

/** One blind box at the price of the rider's right, to be paid with Alipay. */
export function ErliuGoddessConfirmPayPage({
  route,
}: ScreenProps<Partial<BoxPurchase> | undefined>) {
  const right = route.params;
  // The page may be opened without params. Then no goods are loaded, and a tap on the button ends
  // in a notice from the bill.
  const { goodsId, priceSkuNo } = right ?? {};
  const screen = useScreenLife();
  // The bill remembers the order it has placed, so it must outlive a render. A fresh bill each
  // time would forget that order, and a second tap would report the right again.
  const bill = useMemo(() => boxBill(screen, right), [screen, right]);
  const pay = () => payOnce(screen, bill, bill.tell);
  // The callback stays the same while `goodsId` does. Without an id it resolves to undefined and
  // asks the server nothing.
  const goods = useLoad(
    useCallback(async () => (goodsId ? loadGoods(goodsId) : undefined), [goodsId]),
  );
  // With no matching SKU the price is empty, and the currency sign stands alone.
  const priceOf = ({ skuList }: MallGoodsDetail) =>
    skuList?.find((sku) => sameCode(sku.priceSkuNo, priceSkuNo))?.price ?? '';

  return (
    <ListPage title="确认支付" footer={<UIButton title="立即支付" onPress={pay} />}>
      <View style={styles.card}>
        <Loaded of={goods} small>
          {(box) => (
            <View style={texts.row}>
              <SquarePicture picture={box.imgList?.[0]?.imgUrl} size={s(75)} />
              <View style={texts.fill}>
                <Text style={texts.strong}>{box.goodsName}</Text>
                <Accent style={texts.figure}>{`￥${priceOf(box)}`}</Accent>
              </View>
              <Text style={texts.strong}>X1</Text>
            </View>
          )}
        </Loaded>
      </View>
      <View style={styles.card}>
        <Text style={texts.strong} role="heading">
          选择支付方式
        </Text>
        <View style={texts.row} role="radiogroup" aria-label="支付方式">
          <PayTile payType="1" isChosen />
        </View>
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  card: { gap: s(12), padding: s(14), borderRadius: s(10), backgroundColor: colors.surface },
});
