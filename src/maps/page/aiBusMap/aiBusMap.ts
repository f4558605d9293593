/*
 * Runs inside the map page and turns the screen's commands into drawings on the map. Each kind of
 * overlay has its own layer, so redrawing one leaves the others alone. The stops and the sides of
 * their names are kept between commands, because they are drawn again when the zoom changes.
 */
import type { AiBusMapCommand, AiBusMapStop } from '../../AiBusMapV2';
import type { MapPoint } from '../../MapMessage';
import type { Overlay } from '../AMapApi';
import { Layer } from '../Layer';
import { markers } from '../markers';
import { openMap, reportView } from '../openMap';
import { drawable, polylines } from '../polylines';
import { toPosition } from '../toPosition';

import { areNamedAt, riderMarker, stopMarker, vehicleMarker } from './aiBusMarkers';
import { labelSides, type Side } from './labelSides';

/** The names wait until the view has moved to new stops. */
const FITTING_MS = 300;

/** At the top, bottom, left and right: the screens' round buttons stand at the right. */
const KEPT_FREE = [60, 60, 60, 100];

openMap<AiBusMapCommand>({ zoom: 10 }, (map) => {
  const line = new Layer(map, polylines());
  const stops = new Layer(map, markers(2));
  const up = new Layer(map, markers(12));
  const down = new Layer(map, markers(12));
  // Keyed by place: the same point keeps its marker, another one replaces it.
  const rider = new Layer<MapPoint, Overlay>(map, {
    keyOf: ({ lng, lat }) => [lng, lat].join(),
    build: riderMarker,
  });
  let stopList: AiBusMapStop[] = [];
  let sides: (Side | undefined)[] = [];

  // Sides are matched to stops by index, so both lists must come from the same filtered data.
  const drawStops = (areNamed: boolean) =>
    stops.draw(stopList, (stop, at) => stopMarker(stop, at, areNamed ? sides[at] : undefined));
  const nameStops = () => drawStops(areNamedAt(Number(map.getZoom())));
  // Without stops, null fits the view to everything on the map.
  const fit = () => map.setFitView(stopList.length > 0 ? stops.overlays() : null, false, KEPT_FREE);
  const placeRider = (point: MapPoint) => rider.draw([point], () => point);

  reportView(map);
  map.on('zoomend', nameStops);

  return {
    set_center: ({ data }) => {
      map.setZoomAndCenter(15, toPosition(data.lng, data.lat));
      placeRider(data);
    },
    add_location_marker: ({ data }) => placeRider(data),
    set_polyLine: ({ data }) => line.draw(data.polyLine, drawable),
    set_stations: ({ data }) => {
      // A stop without a place can't be drawn, and must not keep the others off the map.
      stopList = data.filter(({ lng, lat }) => Number(lng) && Number(lat));
      sides = labelSides(stopList);
      // The stops must be drawn before the fitting, which uses their overlays.
      drawStops(false);
      fit();
      setTimeout(nameStops, FITTING_MS);
    },
    bus_maker: ({ data, lineArr }) => up.draw(data, (bus) => vehicleMarker(bus, lineArr, -10)),
    bus_maker_down: ({ data, lineArr }) =>
      down.draw(data, (bus) => vehicleMarker(bus, lineArr, -8)),
    set_FitView: fit,
    // The layers must forget too, or the next draw would update markers that are no longer on the
    // map. With the stop list empty, a pending timer draws nothing.
    clear_map: () => {
      map.clearMap();
      for (const layer of [line, stops, up, down, rider]) layer.forget();
      stopList = [];
    },
  };
});
