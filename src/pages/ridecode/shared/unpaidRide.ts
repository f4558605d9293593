import { routerHelper } from '@/app/navigation/routerHelper';
import type { Dialog } from '@/components/overlay/dialog';

interface Payment {
  /** What the paying button says. */
  action: string;
  onPress?: () => void | Promise<void>;
  accent?: string;
}

/** Told in place of a code: the rider still owes a fare, and pays it or leaves. */
export const unpaidRide = ({
  action,
  onPress = () => routerHelper.navigate('RideRecordPage'),
  accent,
}: Payment): Dialog => ({
  title: '温馨提示',
  content: '您还有未支付的订单 请支付后再进行乘车',
  accent,
  buttons: [
    { text: '再等等', onPress: routerHelper.goBack },
    { text: action, primary: true, onPress },
  ],
});
