import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { ListPage } from '@/components/ListPage';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { PayTile } from '@/pages/coupons/pass/PayTile';
import { OS } from '@/platform/os';
import { usePayApps } from '@/platform/payApps';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { Accent } from '../../kit/looks/Accent';
import { Picture } from '../../kit/looks/Picture';
import { texts } from '../../kit/looks/texts';
import { loadGoods } from '../GoddessFeed';
import type { BoxPurchase } from '../goddessView';

import { BoxPayment } from './BoxPayment';

function useBoxPayment(right: Partial<BoxPurchase>): BoxPayment {
  const { pay } = usePayApps();
  const { isOpen } = useLatest();
  const show = useScreenDialog();
  const [payment] = useState(() => {
    const leave = () => routerHelper.goBack();
    const conclude = (title: string) =>
      show({ title, buttons: [{ text: '确定', primary: true, onPress: leave }] });
    return new BoxPayment(right, { pay, isIos: OS === 'ios', isOpen, conclude, leave });
  });
  return payment;
}

/** One blind box at the price of the rider's right, to be paid with Alipay. */
export function ErliuGoddessConfirmPayPage({
  route,
}: ScreenProps<Partial<BoxPurchase> | undefined>) {
  const right = route.params ?? {};
  const { goodsId, priceSkuNo } = right;
  const payment = useBoxPayment(right);
  const [goodsInfo, load] = useLoaded(
    useCallback(async () => (goodsId ? loadGoods(goodsId) : undefined), [goodsId]),
    undefined,
  );
  useEffect(load, [load]);
  const skuInfo = goodsInfo?.skuList?.find((sku) => sameCode(sku.priceSkuNo, priceSkuNo));

  return (
    <ListPage title="确认支付" footer={<UIButton title="立即支付" onPress={payment.handlePay} />}>
      <View style={[texts.row, styles.card]}>
        <Picture picture={goodsInfo?.imgList?.[0]?.imgUrl} size={s(75)} />
        <View style={texts.fill}>
          <Text style={texts.strong}>{goodsInfo?.goodsName}</Text>
          <Accent style={texts.figure}>{`￥${skuInfo?.price ?? ''}`}</Accent>
        </View>
        <Text style={texts.strong}>X1</Text>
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
