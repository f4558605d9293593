import dayjs from 'dayjs';

import type { PointsLogEntry } from '../../src/api/points';
import { kept } from '../kept';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';

import type { Visit } from './GroupData';

/** The newest first. What a rider starts with was a welcome. */
export const pointsLog = kept(({ points, registerDate }: Rider): PointsLogEntry[] =>
  points > 0 ? [{ des: '新人奖励', points, modifyTime: registerDate.replace(' ', 'T') }] : [],
);

/** The one way to give or take points: each change is a row of the log. */
export function changePoints({ rider, now }: Visit, points: number, des: string): void {
  if (points === 0) return;
  if (rider.points + points < 0) throw new Refusal('3102', '当前积分不足');
  pointsLog(rider).unshift({ des, points, modifyTime: dayjs(now).format('YYYY-MM-DDTHH:mm:ss') });
  rider.points += points;
}
