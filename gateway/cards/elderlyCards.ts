import dayjs from 'dayjs';

import type { ElderlyApplyRecord } from '../../src/api/elderlyCard';
import { kept } from '../kept';
import type { Rider } from '../Riders';

export interface ElderlyCard {
  /** Its account in the ticket wallet. */
  cardNo: string;
  /** It gives no codes until it has been inspected. */
  isDue: boolean;
  /** Base64 */
  picture?: string;
  /** The newest first. */
  records: ElderlyApplyRecord[];
}

/** An application or an inspection holds for a year. */
export function applyRecord(type: 1 | 2, time: dayjs.ConfigType): ElderlyApplyRecord {
  const day = dayjs(time);
  return {
    type,
    createTime: day.format('YYYY-MM-DD HH:mm:ss'),
    startValidTime: day.format('YYYY-MM-DD 00:00:00'),
    endValidTime: day.add(1, 'year').format('YYYY-MM-DD 23:59:59'),
  };
}

/** Only the rider who works on the buses has a card at first, and it is due. */
export const elderlyOf = kept((rider: Rider): { card?: ElderlyCard; oldManYktNo: string } => ({
  card: rider.isStaff
    ? { cardNo: 'T1', isDue: true, records: [applyRecord(1, '2024-05-06 09:30:00')] }
    : undefined,
  oldManYktNo: '',
}));
