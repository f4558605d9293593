import type { LineKey, StationInfo } from '@/api/lineRecords';
import type { ReminderRequest } from '@/app/events';

/** Stops ahead of a station at which to remind, "1" to "5"; the empty text for none. */
export interface ReminderCounts {
  upIndex: string;
  overIndex: string;
}

interface ReminderStations {
  boarding?: StationInfo;
  alighting?: StationInfo;
}

/** What is to be reminded of; nothing where the rider has chosen no number of stops. */
export function reminderRequest(
  line: LineKey,
  { boarding, alighting }: ReminderStations,
  { upIndex, overIndex }: ReminderCounts,
): ReminderRequest | undefined {
  if (boarding && upIndex) {
    return { ...line, upStation: boarding, overStation: alighting, upIndex, overIndex };
  }
  if (alighting && overIndex) return { ...line, upStation: alighting, upIndex: overIndex };
  return undefined;
}
