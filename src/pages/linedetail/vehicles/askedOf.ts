import type { LineStation } from '@/api/lineData';

import type { StationOnLine } from '../routes';

/** What the vehicles are asked for by, as seen from the rider's station. */
export const askedOf = ({ lineDetail, stationInfo, asked }: StationOnLine): LineStation =>
  asked ?? { lineUuid: lineDetail.lineUuid, statSeq: stationInfo.statSeq };
