import type { StationLines } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import type { TransferPlan, TripAnswer } from '@/api/tripRecords';
import type { CatalogueLine } from '@/transit/lines/parseLines';

/** One end of a trip. An empty record: the rider is still to choose it. */
export interface TripEndpoint {
  name?: string | null;
  address?: string | [] | null;
  lat?: Numeric;
  lng?: Numeric;
  /** "longitude,latitude"; holds over `lat` and `lng`. */
  location?: string | null;
}

/** A station to open. Callers may leave more fields in it. */
export interface StationRef {
  stationZhpid: Numeric;
  /** Stands in where `stationZhpid` is empty. */
  stationId?: Numeric;
  name: string;
  /** Empty texts where the caller does not know. */
  lat: Numeric;
  lng: Numeric;
}

/** What stands on a map around a point, with all fields of its own record. */
export interface StationMarker {
  /** "1" a station, "2" a place where cards are charged. */
  type: '1' | '2';
  name: string;
  lat: Numeric;
  lng: Numeric;
  /** Of a station. */
  stationZhpid?: Numeric;
}

/** A plan with the places that the service took the two ends of the trip for. */
export type LocatedPlan = TransferPlan &
  Pick<TripAnswer, 'startLat' | 'startLon' | 'endLat' | 'endLon'>;

/** A line that a search found. */
export type SearchLine = CatalogueLine;

/** A station that a search found. */
export interface SearchStation {
  name: string;
  /** Its `stationZhpid`. */
  statusId: Numeric;
  /** What serves it, where that was looked up. */
  lineList?: StationLines;
}

export type SearchType = '1' | '2' | '3';

interface Find<Type extends SearchType> {
  searchType: Type;
  /** The text that it was found with. */
  searchVal: string;
}

export type FoundLine = Find<'1'> & SearchLine;
export type FoundStation = Find<'2'> & SearchStation;
export type FoundPlace = Find<'3'> & { name: string };

/** A result as the search shows it. Those that the rider picked are kept as its history. */
export type SearchHistoryEntry = FoundLine | FoundStation | FoundPlace;
