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

/** As the phone gives it, in the satellites' own degrees. */
export type Fix = Omit<Position, 'accuracy'> & { accuracy: number | null };

/** Under a roof a fix may never come. */
export const FIX_TIMEOUT_MS = 10_000;

/** So old a fix still tells where the rider is. */
export const RECENT_FIX_MS = 120_000;
