import type { Dialog, DialogButton } from '@/components/overlay/dialog';

interface Choices {
  pay: DialogButton;
  /** What follows when the rider puts it off. */
  onLater?: () => void;
  accent?: string;
}

/** Asks a rider who still owes a fare to pay it. */
export const unpaidRideDialog = ({ pay, onLater, accent }: Choices): Dialog => ({
  title: '温馨提示',
  content: '您还有未支付的订单 请支付后再进行乘车',
  accent,
  buttons: [
    { text: '再等等', onPress: onLater },
    { ...pay, primary: true },
  ],
});
