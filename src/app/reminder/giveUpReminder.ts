import { toastUtil } from '@/components/overlay/toast';

import { cancelReminder } from './startArrivalReminder';

/** The rider must not wait for a reminder that will never ring. */
export async function giveUpReminder(error: unknown): Promise<void> {
  console.warn('The reminder did not start', error);
  toastUtil.fail('到站提醒开启失败，请稍后再试');
  await cancelReminder();
}
