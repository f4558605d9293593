import type { TransferPlanner, TransferSegment } from '../../src/maps/page/AMapApi';
import { followStreets } from '../city/path';

import type { LngLat } from './LngLat';
import { fromCityPlace, toCityPlace } from './places';

const ANSWER_MS = 300;
/** How much of the way is walked to the first stop, and from the last one. */
const WALK = 0.12;

function leg(transit_mode: string, path: LngLat[]): TransferSegment {
  return { transit_mode, transit: { origin: path[0], destination: path.at(-1), path } };
}

/** A walk, a bus and a walk, along the city's streets. */
function plan(from: LngLat, to: LngLat): TransferSegment[] {
  const begin = { ...toCityPlace(from), at: 0 };
  const path = [begin, ...followStreets(begin, toCityPlace(to))].map(fromCityPlace);
  const walk = Math.ceil(path.length * WALK);
  const rest = path.length - walk;
  return [
    leg('WALK', path.slice(0, walk + 1)),
    leg('BUS', path.slice(walk, rest)),
    leg('WALK', path.slice(rest - 1)),
  ];
}

/** Plans trips by public transport. There is none to where one stands. */
export class StandInTransfer implements TransferPlanner {
  search(from: LngLat, to: LngLat, done: Parameters<TransferPlanner['search']>[2]): void {
    const isHere = from.lng === to.lng && from.lat === to.lat;
    setTimeout(() => {
      if (isHere) done('no_data', {});
      else done('complete', { plans: [{ segments: plan(from, to) }] });
    }, ANSWER_MS);
  }
}
