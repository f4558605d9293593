import type { LineDetail, StationInfo, StationStopState } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';

import type { KnownFavourite } from '../favourites/favourites';
import type { LineDirection } from '../records/lineUuid';

/** What a line's screen is opened with. */
export interface AskedLine {
  lineUuid?: string;
  /** The line's number, as riders know it. */
  lineNum?: string | null;
  /** The station to begin with. */
  cur_station_name?: string | null;
  cur_station_stationZhpid?: Numeric;
  /** Where the rider is, in place of the stored position. */
  latitude?: number;
  longitude?: number;
}

/** What every screen of a line knows of it. */
export interface ShownLine {
  /** The direction on view. */
  lineDirection: LineDirection;
  /** Missing until the first load. */
  lineDetail?: LineDetail;
  /** The line's stations with what else serves them. */
  stationList: StationInfo[];
  /** The focus station: where the rider gets on. */
  stationInfo?: StationInfo;
  /** A line is there, and no other direction of it is under way. */
  isReady: boolean;
  canReverse: boolean;
  /** The newest notice. */
  lineMsg: string;
  stopStates: StationStopState[];
  favourite?: KnownFavourite;
}

export const noShownLine: ShownLine = {
  lineDirection: '0',
  stationList: [],
  isReady: false,
  canReverse: true,
  lineMsg: '',
  stopStates: [],
};
