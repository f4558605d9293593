import type { StopOnLine } from './directions';
import { distance, type Place } from './places';
import { rides, type Ride } from './rides';

export interface Leg {
  ride: Ride;
  from: StopOnLine;
  to: StopOnLine;
  /** Minutes. */
  time: number;
}

export interface Trip {
  legs: Leg[];
  /** Metres before each leg, and after the last. */
  walks: number[];
  /** Minutes, with those at the stops. */
  time: number;
}

const WALKED_IN_A_MINUTE = 70;
const WAIT = 4;
/** Nobody walks further to a stop, or from one stop to the next. */
const FARTHEST = 1200;
const NEXT_STOP = 300;
/** So far a rider may as well go on foot. */
const NEAR = 800;
const SHOWN = 4;

export const walkTime = (metres: number): number => Math.ceil(metres / WALKED_IN_A_MINUTE);

const allLegs: Leg[] = rides.flatMap((ride) =>
  ride.stops.flatMap((from, index) =>
    ride.stops
      .slice(index + 1)
      .map((to) => ({ ride, from, to, time: Math.ceil((to.at - from.at) / ride.speed) })),
  ),
);

/** In whichever direction. */
const isSameLine = (one: Ride, other: Ride) => one.uuid.split('_')[0] === other.uuid.split('_')[0];

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
export const walked = ({ walks }: Trip): number => sum(walks);

function tripOf(start: Place, end: Place, legs: Leg[]): Trip {
  const places = [start, ...legs.flatMap(({ from, to }) => [from, to]), end];
  const walks = [...legs, end].map((_, index) =>
    Math.round(distance(places[2 * index]!, places[2 * index + 1]!)),
  );
  const time = sum([...walks.map(walkTime), ...legs.map((leg) => leg.time + WAIT)]);
  return { legs, walks, time };
}

/** What makes a trip the better one, by the strategies' codes. */
const costs: ((trip: Trip) => number)[] = [
  ({ time }) => time,
  ({ legs, time }) => legs.length * 1000 + time,
  (trip) => walked(trip) * 1000 + trip.time,
];

/** The best ways between two places, each on other lines. */
export function planTrips(start: Place, end: Place, strategy: number): Trip[] {
  const away = distance(start, end);
  if (away < 1) return [];
  const first = allLegs.filter(({ from }) => distance(start, from) < FARTHEST);
  const last = allLegs.filter(({ to }) => distance(to, end) < FARTHEST);
  const changes = first.flatMap((one) =>
    last
      .filter(({ ride, from }) => !isSameLine(ride, one.ride) && distance(one.to, from) < NEXT_STOP)
      .map((other) => [one, other]),
  );
  const ways = [...first.filter((leg) => last.includes(leg)).map((leg) => [leg]), ...changes];
  if (away < NEAR) ways.push([]);

  const cost = costs[strategy] ?? costs[0]!;
  const trips = ways.map((legs) => tripOf(start, end, legs)).sort((a, b) => cost(a) - cost(b));
  const best = new Map<string, Trip>();
  for (const trip of trips) {
    const lines = trip.legs.map(({ ride }) => ride.id).join();
    if (!best.has(lines)) best.set(lines, trip);
  }
  return [...best.values()].slice(0, SHOWN);
}
