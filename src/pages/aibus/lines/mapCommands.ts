/*
 * Translates line, stop and vehicle records into what the map page takes. Coordinates become
 * longitude-first pairs of numbers for paths, and vehicles get one pair of position fields
 * whichever names they came with. The functions keep no state; `MappedLine` posts the commands
 * they build.
 */
import type { DriverlessStop, DriverlessVehicle, LineGeometry } from '@/api/driverlessRecords';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import type { LineVehicles } from '@/api/lineRecords';
import type { AiBusMapCommand } from '@/maps/AiBusMapV2';
import type { PathPoint } from '@/transit/records/path';

export const pathOf = (points: LineGeometry['linePoints']): PathPoint[] =>
  (points ?? []).map(({ longitudeGc, latitudeGc }) => [Number(longitudeGc), Number(latitudeGc)]);

/** With its position under the names that map and strip read. */
export const placed = (vehicle: DriverlessVehicle): DriverlessVehicle => ({
  ...vehicle,
  gCJ02Lng: vehicle.gCJ02Lng || (vehicle.longitudeGc ?? ''),
  gCJ02Lat: vehicle.gCJ02Lat || (vehicle.latitudeGc ?? ''),
});

export type VehicleAnswer = ResponseEnvelope<LineVehicles>;

/** Nothing where a success lacks one of its lists: the last vehicles then stay. */
export function vehiclesIn({ code, data }: VehicleAnswer): DriverlessVehicle[] | undefined {
  // Any other code means no vehicles, an empty list, unlike the undefined below.
  if (code !== SUCCESS) return [];
  if (!data?.busListAfter || !data.busListBefore) return undefined;
  return [...data.busListAfter, ...data.busListBefore].map(placed);
}

export const drawLine = (points: LineGeometry['linePoints'], colour: string): AiBusMapCommand => ({
  action: 'set_polyLine',
  data: { polyLine: [{ path: pathOf(points), strokeColor: colour, outlineColor: colour }] },
});

function typeOf({ statSeq }: DriverlessStop, count: number) {
  // Goes by the stop's own number, not its place in the list. Of five stops, 1 is the start, 5 the
  // end and 3 a middle; a single stop is a start.
  if (Number(statSeq) === 1) return 'start';
  return Number(statSeq) === count ? 'end' : 'middle';
}

export const drawStops = (stops: DriverlessStop[]): AiBusMapCommand => ({
  action: 'set_stations',
  data: stops.map((stop) => ({
    ...stop,
    type: typeOf(stop, stops.length),
    lng: stop.longitudeGc,
    lat: stop.latitudeGc,
  })),
});
