import type { LineBadge } from '@/components/getLineState';
import type { BadgeLists } from '@/transit/badges/getBadgeLists';
import { lineBadge } from '@/transit/badges/lineBadge';
import { lineName } from '@/transit/lines/lineName';
import type { LiveLine } from '@/transit/live/mergeLive';

import { firstArrival, isSet, secondArrival } from './arrivalText';

/** Everything that a line's row shows. Flat, so that a row is drawn anew only when it would differ. */
export interface LineView {
  lineUuid: string;
  s2eNum?: string;
  name: string;
  badge: LineBadge | null;
  /** Riders hold up their card when they get off, too. */
  isPaidTwice: boolean;
  direction: string;
  first: string;
  isLive: boolean;
  isFirstAccessible: boolean;
  second: string;
  isSecondAccessible: boolean;
}

/** `isFresh`: without it nothing is said of the vehicles, not even that there are none. */
export function lineView(
  line: LiveLine,
  badges: BadgeLists,
  isFresh: boolean,
  now?: number,
): LineView {
  const first = isFresh ? firstArrival(line, now) : undefined;
  const second = isFresh ? secondArrival(line) : undefined;
  return {
    lineUuid: line.lineUuid,
    s2eNum: line.s2eNum ?? undefined,
    name: lineName(line.lineNum),
    badge: lineBadge(badges, line.lineUuid, line.lineNum),
    isPaidTwice: isSet(line.ladder),
    direction: `开往 ${line.etName ?? ''}`,
    first: first?.text ?? '',
    isLive: !!first?.isLive,
    isFirstAccessible: !!first?.isAccessible,
    second: second?.text ?? '',
    isSecondAccessible: !!second?.isAccessible,
  };
}
