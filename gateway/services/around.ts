import { byDistance } from '../city/directions';
import { toPlace, type Place } from '../city/places';
import type { Fields } from '../service';

/** Riders are told of stations beyond the radius too: the app has to leave them out. */
const BEYOND = 1.2;

/** What lies around the point that a call names, nearest first. */
export const around = <P extends Place>({ lat, lon, radius }: Fields, among: P[]) =>
  byDistance(toPlace(Number(lat), Number(lon)), among).filter(
    ({ metres }) => metres <= Number(radius) * BEYOND,
  );
