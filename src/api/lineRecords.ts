/** One station of a line. */
export interface StationInfo {
  statName: string;
  /** Place on the line, from 1. */
  statSeq: number | string;
  statZhpid: string;
  stationId: string;
  gCJ02Lat: number;
  gCJ02Lng: number;
}

/** One vehicle of a real-time answer. */
export interface BusInfo {
  /** The vehicle's number. */
  busGps: string;
  /** Sequence of the station that it heads to or stands at. */
  lineWstationN: number | string;
  /** Metres to the asked station. */
  busSemeter: number | string;
  /** Seconds to the asked station. */
  busTime: number | string;
  gCJ02Lat: number;
  gCJ02Lng: number;
}
