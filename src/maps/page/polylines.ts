import type { MapPolylineSpec } from '../MapMessage';

import type { Overlay, PolylineOptions } from './AMapApi';
import type { Drawing } from './Layer';

type Look = Partial<PolylineOptions<unknown>>;

/** What the lines of all maps have in common. */
const common: Look = {
  isOutline: true,
  borderWeight: 1,
  strokeOpacity: 1,
  strokeWeight: 6,
  strokeDasharray: [10, 5],
  lineJoin: 'round',
  lineCap: 'round',
  geodesic: true,
  showDir: true,
  zIndex: 50,
};

export function buildLine(options: PolylineOptions<unknown>): Overlay {
  // Round ends would fill the gaps between the dashes.
  const lineCap = options.strokeStyle === 'dashed' ? 'butt' : (options.lineCap ?? common.lineCap);
  return new window.AMap!.Polyline({ ...common, ...options, lineCap });
}

export const polylines = (look: Look = {}): Drawing<MapPolylineSpec, Overlay> => ({
  keyOf: (line) => JSON.stringify(line),
  build: (line) => buildLine({ strokeStyle: 'solid', ...look, ...line }),
});

/** A line without points is none. */
export const drawable = (line: MapPolylineSpec): MapPolylineSpec | undefined =>
  line.path.length > 0 ? line : undefined;
