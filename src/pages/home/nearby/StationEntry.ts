import type { NearbyStation } from '@/api/lineRecords';
import type { LiveLine } from '@/transit/live/mergeLive';
import { Latest } from '@/utils/latest';

/** A station near the rider, with what its card shows. */
export interface StationEntry {
  station: NearbyStation;
  /** The card is open. */
  isOpen: boolean;
  /** Missing until the first answer. */
  lines?: LiveLine[];
  /** The newest try to load them has failed. */
  hasFailed?: boolean;
  /** How many lines the rider wants to see. */
  showLength: number;
  /** How many lines came with their vehicles. */
  liveLength: number;
  /** When they came, in milliseconds; missing once they are too old to be told. */
  liveAt?: number;
  /** Of the loads of its lines only the newest counts, and none once the list has gone. */
  loads: Latest;
}

export const FIRST_LINES = 2;

export const hasId = ({ stationZhpid }: NearbyStation): boolean =>
  stationZhpid != null && stationZhpid !== '';

/** Nobody can be asked for the lines of a station without an id. */
export const newEntry = (station: NearbyStation, isOpen: boolean): StationEntry => ({
  station,
  isOpen,
  lines: hasId(station) ? undefined : [],
  showLength: FIRST_LINES,
  liveLength: 0,
  loads: new Latest(),
});

/** Without its vehicles a line would seem to have none. */
export const shownLines = ({ lines = [], showLength, liveLength }: StationEntry): LiveLine[] =>
  lines.slice(0, Math.min(showLength, liveLength));

export const isLoadingMore = ({ lines = [], showLength, liveLength }: StationEntry): boolean =>
  lines.length > 0 && showLength > liveLength;
