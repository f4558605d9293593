import { byDistance } from '../city/directions';
import { toPlace } from '../city/places';
import { findRoute, geometry, lineRecord, stopRecord, type Route } from '../driverless/lines';
import type { Call, Endpoint, Service } from '../service';

/** A line or a half that there isn't is answered without data. */
const ofRoute =
  (answer: (route: Route, call: Call) => unknown): Endpoint =>
  (call) => {
    const route = findRoute(call.data.lineUuid);
    return route && answer(route, call);
  };

/** The stops and paths of the driverless lines. */
export const alchemy: Service = {
  '/queryLinePoint': ofRoute(geometry),
  '/queryLineBasic': ofRoute((route) => ({
    ...lineRecord(route),
    statList: route.stops.map(stopRecord),
  })),
  '/getNearLineByQuery': ofRoute(({ stops }, { data }) =>
    byDistance(toPlace(Number(data.lat), Number(data.lon)), stops)
      .filter(({ metres }) => metres <= Number(data.radius))
      .map(stopRecord),
  ),
};
