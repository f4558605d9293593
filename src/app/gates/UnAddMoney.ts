import { showDialog, type Dialog } from '@/components/overlay/dialog';

import { isRefundOpen, topUpBlocked } from './openRefund';

/**
 * Lets a rider on to a top-up, unless the wallet's balance is being refunded. A screen that has
 * dialogs of its own says how to `ask`.
 */
export async function UnAddMoney(
  onOk?: () => void,
  onBlocked?: () => void,
  ask: (dialog: Dialog) => void = showDialog,
): Promise<void> {
  const isOpen = await isRefundOpen();
  if (isOpen) ask(topUpBlocked({ text: '知道了', onPress: onBlocked }));
  else if (isOpen === false) onOk?.();
}
