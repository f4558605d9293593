/*
 * Builds the dialogs for what keeps a rider from a bus code, and the way out to the wallet.
 * busCode supplies the actions that need its own state, such as the top-up and the change of
 * channel; the other buttons navigate from here. Nothing is shown here: the caller gets a dialog
 * description, or undefined.
 */
import type { RequestFailure } from '@/api/envelope';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { Dialog } from '@/components/overlay/dialog';
import { colors } from '@/components/theme';

/** Leaves for the tab with the wallet. */
export function openWallet(): void {
  eventBus.emit('addMoney');
  routerHelper.reset({ name: 'MainTabPage', params: { index: 2 } });
}

/**
 * Spread into each button that gives up on the ride and goes back.
 */
const leave = { onPress: routerHelper.goBack };

/** The wallet holds too little for a ride. */
export const lowBalance = (onTopUp: () => Promise<void>): Dialog => ({
  title: '温馨提示',
  content: '余额不足，请充值。',
  buttons: [
    { text: '再等等', ...leave },
    { text: '去充值', primary: true, onPress: onTopUp },
  ],
});

/** What a refused code asks the rider to decide. Other failures are only told. */
export function refusalOf(
  { code, message }: RequestFailure,
  onChangeChannel: () => void,
): Dialog | undefined {
  const accent = colors.primary;
  const otherChannel = { text: '其他支付方式', onPress: onChangeChannel };
  // Codes are compared as text, so a number 3111 would match no case.
  switch (code) {
    case '3111':
      return {
        title: '余额不足',
        accent,
        content: '您余额不足2元 请充值后再进行乘车',
        buttons: [
          { text: '去充值', primary: true, onPress: openWallet },
          otherChannel,
          { text: '再等等', ...leave },
        ],
      };
    // The debt is paid from the ride records, so this dialog offers no other channel; it can be
    // dismissed instead.
    case '3112':
      return {
        title: '卡账户欠费',
        accent,
        dismissible: true,
        buttons: [
          { text: '再等等', ...leave },
          { text: '去补缴', primary: true, onPress: () => routerHelper.navigate('RideRecordPage') },
        ],
      };
    // Here the server's own message is the content.
    case '3114':
      return {
        title: '获取二维码失败',
        accent,
        content: message,
        buttons: [{ text: '返回', ...leave }, otherChannel],
      };
    // With undefined, the caller falls back to a toast.
    default:
      return undefined;
  }
}
