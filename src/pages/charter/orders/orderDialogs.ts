/*
 * Builds the confirmation dialogs for paying, cancelling and refunding, each from fixed wording.
 */
import type { Dialog, DialogButton } from '@/components/overlay/dialog';

type Step = DialogButton['onPress'];

/**
 * Called in two steps: the wording first, then the handlers when a dialog is to be shown. Without
 * `onNo` the first button has no handler of its own.
 */
const question =
  (title: string, content: string, no: string, yes: string) =>
  (onYes: Step, onNo?: Step): Dialog => ({
    title,
    content,
    buttons: [
      { text: no, onPress: onNo },
      { text: yes, primary: true, onPress: onYes },
    ],
    dismissible: true,
  });

/** What is asked before an order is paid or changed. */
export const orderDialogs = {
  pay: question('订单支付', '是否去支付？', '取消', '支付'),
  cancel: question('取消订单', '是否取消该订单？', '关闭', '确定取消'),
  refundInList: question('申请退款', '是否申请该订单退款？', '关闭', '确定'),
  refundOnDetail: question('申请退款', '是否去申请退款？', '取消', '退款'),
};
