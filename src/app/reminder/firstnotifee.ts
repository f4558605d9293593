/*
 * Gates an action behind one visit to the notification settings, using two stored flags:
 * `firstnotifee` for the visit and `modalOpen` for a dialog on screen.
 */
import { showDialog } from '@/components/overlay/dialog';
import { notifications } from '@/platform/notifications';

import { store } from '../store';

type Callback = () => void | Promise<void>;

/** Runs `action` if the rider has been to the notification settings, else offers to go there. */
export async function firstnotifee(
  action?: Callback,
  onSettings?: Callback,
  onRefused?: Callback,
): Promise<void> {
  if (Number(await store.get('firstnotifee')) === 1) return action?.();
  if (await store.get('modalOpen')) return;
  // Saved before the dialog shows, so that a second call returns silently.
  await store.save('modalOpen', 1);

  const refuse = async () => {
    await store.save('modalOpen', 0);
    await onRefused?.();
  };
  const openSettings = async () => {
    await onSettings?.();
    await store.save('modalOpen', 0);
    // Records the visit, not its outcome: the next call runs its action even if notifications
    // stayed off.
    await store.save('firstnotifee', '1');
    await notifications.openSettings();
  };
  showDialog({
    title: '【到站提醒】未启用',
    content: '您的【到站提醒】通知暂未开启\n打开后即可接收\n是否前往设置',
    buttons: [
      { text: '暂不使用', onPress: refuse },
      { text: '去设置', primary: true, onPress: openSettings },
    ],
  });
}
