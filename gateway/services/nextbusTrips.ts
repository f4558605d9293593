/*
 * Plans trips between two places and gives the path of single rides for the map. `endsOf` reads
 * the two ends from the request, `planTrips` finds the trips, and `transferPlan` with
 * `transferLegs` turns each into the answer's form. `segment` serves a separate call that names a
 * ride by its id and two station numbers.
 */
import type { TransferLeg, TransferPlan, TripAnswer, TripSegment } from '../../src/api/tripRecords';
import { landmarks } from '../city/landmarks';
import { toDegrees, toPlace, type Place } from '../city/places';
import { stops } from '../city/plan';
import { planTrips, walked, walkTime, type Trip } from '../city/planTrips';
import { rides } from '../city/rides';
import { Refusal } from '../refusal';
import type { Call, Fields, Service } from '../service';

/** Across the street is no walk. */
const rounded = (metres: number) => (metres > 10 ? metres : 0);

/**
 * Stops are searched first, so a stop wins over a landmark of the same name.
 */
const named = (name: unknown): Place | undefined =>
  [...stops, ...landmarks].find((place) => place.name === name);

/**
 * `toPlace` takes the latitude first, the reverse of the order here.
 */
const located = (lon: unknown, lat: unknown): Place => toPlace(Number(lat), Number(lon));

/** Each type of request tells the ends in fields of its own. */
function endsOf({ type, lon, lat, startName, attainName, ...ends }: Fields) {
  switch (type) {
    case '0':
      return [named(startName), named(attainName)];
    case '1':
      return [located(lon, lat), named(attainName)];
    case '2':
      return [named(startName), located(lon, lat)];
    case '3':
      return [located(ends.startlon, ends.startlat), located(ends.endlon, ends.endlat)];
    default:
      throw new Refusal('3003', '起点或终点有误');
  }
}

function transferLegs({ legs, walks }: Trip): TransferLeg[] {
  // There is one walk more than there are legs: `metres[index]` leads to a leg's first stop, and
  // the last entry leads from the final stop to the goal.
  const metres = walks.map(rounded);
  // A trip without legs is made on foot, and its single walk becomes the only entry.
  if (legs.length === 0) {
    return [{ startWalkNum: metres[0], attainWalkNum: 0, walkTime: `${walkTime(metres[0]!)}分钟` }];
  }
  return legs.map(({ ride, from, to, time }, index) => {
    const isLast = index === legs.length - 1;
    // Only the last leg tells the walk after it. On an earlier leg that walk is already the next
    // one's `startWalkNum` and would be shown twice. With two legs and walks of 200, 0 and 150,
    // the first has 200 and 0, the second 0 and 150.
    const attainWalkNum = isLast ? metres[index + 1]! : 0;
    return {
      lineUuid: ride.uuid,
      lineId: ride.id,
      lineName: ride.name,
      startPlace: from.name,
      attainPlace: to.name,
      startPlaceSeq: from.seq,
      attainPlaceSeq: to.seq,
      takeBusTime: time,
      startWalkNum: metres[index],
      attainWalkNum,
      walkTime: `${walkTime(metres[index]! || attainWalkNum)}分钟`,
    };
  });
}

/**
 * `acrossNum` adds up the stations travelled on every leg: from 2 to 5 and then from 1 to 4 makes
 * 6.
 */
const transferPlan = (trip: Trip): TransferPlan => ({
  time: trip.time,
  walkNum: walked(trip),
  acrossNum: trip.legs.reduce((count, { from, to }) => count + to.seq - from.seq, 0),
  transferResult: transferLegs(trip),
});

function transfers({ data }: Call): TripAnswer {
  const [start, end] = endsOf(data);
  // A name that fits no stop or landmark gives an empty answer, while an unknown `type` is refused
  // in `endsOf`.
  if (!start || !end) return {};
  const [from, to] = [toDegrees(start), toDegrees(end)];
  return {
    startLat: from.gCJ02Lat.toFixed(6),
    startLon: from.gCJ02Lng.toFixed(6),
    endLat: to.gCJ02Lat.toFixed(6),
    endLon: to.gCJ02Lng.toFixed(6),
    transferMethonVos: planTrips(start, end, Number(data.method)).map(transferPlan),
  };
}

/** The stretch of a ride, asked for as "12@1@4". */
function segment(asked: string): TripSegment {
  const [id, from, to] = asked.split('@');
  const ride = rides.find((one) => one.id === id);
  // The station numbers count from 1, so "12@1@4" takes `stops[0]` and `stops[3]` of ride 12.
  const [first, last] = [from, to].map((seq) => ride?.stops[Number(seq) - 1]);
  if (!ride || !first || !last) throw new Refusal('3002', `没有这段线路：${asked}`);
  // Both ends are included. The first station must lie before the last on the path, or no point
  // passes the filter.
  const points = ride.path.filter(({ at }) => at >= first.at && at <= last.at);
  return { routeSegment: 'routesegment', routeLinePoints: points.map(toDegrees) };
}

/** The ways from one place to another. */
export const nextbusTrips: Service = {
  '/v2/searchBusTransfer': transfers,
  '/v2/getBusTransferLinePoint': ({ data }) => ({
    linePointGpsVos: String(data.pointParam).split(';').map(segment),
  }),
};
