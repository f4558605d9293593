/*
 * Shows the cash due for an order with the time left, and pays it with Alipay through `payOnce`.
 * `mallBill` supplies the steps for the payment's id, and the verdict decides whether the rider
 * goes on to the paid screen, goes back or stays. Alipay is the one method offered, so its radio
 * button is fixed as checked and has no press handler.
 */
import { StyleSheet, View } from 'react-native';

import { payOnce } from '@/app/payments/payOnce';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { replaceIn, type Mall, type MallParams } from '../Mall';
import { looks } from '../../parts/looks';

import { mallBill } from './mallBill';
import { useTimeToPay } from './useTimeToPay';

/** Pays the cash of an order. The countdown only informs: the server judges a late payment. */
export function PayScreen({
  mall,
  dataAll,
  orderPayItem,
}: { mall: Mall } & Partial<MallParams['pay']>) {
  // Once the deadline has passed this stays at `00:00:00`. Nothing but the text reads it, so the
  // button remains enabled.
  const timeLeft = useTimeToPay(dataAll?.payDeadline);
  const screen = useScreenLife();
  // Without both the order and its payment item this is no function but a falsy value, which
  // disables the footer button.
  const pay =
    dataAll &&
    orderPayItem &&
    (() =>
      payOnce(screen, mallBill(screen, orderPayItem.payId), (verdict) => {
        // `isDefault: true` makes the paid screen name Alipay. The verdict `open` matches neither
        // line, so it leaves the rider here.
        if (verdict === 'paid') replaceIn(mall, 'paid', { orderPayItem, dataAll, isDefault: true });
        if (verdict === 'unpaid') screen.goBack();
      }));

  return (
    <ListPage title="积分商城" footer={<UIButton title="立即支付" disabled={!pay} onPress={pay} />}>
      <View style={styles.due}>
        <Text style={styles.amount}>￥{orderPayItem?.payablePrice}</Text>
        <Text style={styles.note}>确认支付</Text>
        <Text style={styles.time}>支付剩余时间 {timeLeft}</Text>
      </View>
      <Button role="radio" label="支付宝支付" checked style={[looks.card, looks.row]}>
        <Mark source={imgs.pointsMall.ali_icon} width={s(28)} />
        <Text style={[looks.name, looks.fill]}>支付宝支付</Text>
        <Mark source={imgs.pointsMall.select} width={s(20)} />
      </Button>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  due: { alignItems: 'center', gap: s(8), paddingVertical: s(28) },
  amount: { fontSize: s(36), fontWeight: 'bold', color: colors.primary },
  note: { fontSize: s(14), color: colors.faintText },
  time: { fontSize: s(14), fontVariant: ['tabular-nums'] },
});
