import type { StationInfo, StationStopState } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';

const NOT_SERVED = 2;

/** Whether the line passes the station by for now. */
export const isClosed = ({ statName }: StationInfo, states: StationStopState[]): boolean =>
  states.some(
    ({ siteName, state }) => sameCode(siteName, statName) && Number(state) === NOT_SERVED,
  );
