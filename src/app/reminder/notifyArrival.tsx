import type { Numeric } from '@/api/numeric';
import { showDialog } from '@/components/overlay/dialog';
import { notifications } from '@/platform/notifications';

import { ArrivingBus } from './ArrivingBus';
import { reminderSound } from './reminderSound';

/**
 * Tells the rider that the bus is near, in the app and by a notice. The leave to notify was asked
 * for when the reminder was set: asked now, it would come only once the app is in front again.
 */
export async function notifyArrival(busGps: string, stops: Numeric): Promise<void> {
  const sentence = reminderSound.arriving(busGps, stops);
  showDialog({
    title: '温馨提示',
    content: <ArrivingBus busGps={busGps} stops={stops} />,
    spoken: sentence,
    buttons: [{ text: '关闭' }],
  });
  try {
    await notifications.show({
      title: '到站提醒',
      body: sentence,
      count: String(stops),
      channel: { ...reminderSound.channel, name: '到站提醒' },
    });
  } catch (error) {
    console.warn('The arrival notice did not show', error);
  }
}
