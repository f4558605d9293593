/** What a rider answers when asked to let the app locate the phone; "blocked": once and for all. */
export type LocationAnswer = 'granted' | 'denied' | 'blocked';

/** A fix of the rider's position, in GCJ-02 degrees. */
export interface Position {
  accuracy: number;
  altitude: number | null;
  altitudeAccuracy: number | null;
  heading: number | null;
  latitude: number;
  longitude: number;
  speed: number | null;
}
