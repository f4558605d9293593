import type { Numeric } from '@/api/numeric';

import type { ReminderRequest } from '../events';

/** What a rider hears and feels of a reminder. A screen reader reads the sentences out. */
export const reminderSound = {
  /** One vibration and the sound that the rider chose for the phone's notices. */
  channel: { id: 'overTips', vibrationPattern: [300, 500], sound: 'default' },

  booked({ upStation, upIndex, overStation, overIndex }: ReminderRequest): string {
    const first = upIndex ? upStation.statName : '';
    const second = overStation && overIndex ? `和${overStation.statName}` : '';
    return `已为您预约到${first}${second}的提醒，请时刻关注`;
  },

  arriving: (busGps: string, stops: Numeric): string =>
    `您预约的${busGps}班车据您还有${stops}站 ,请您做好上车准备`,
};
