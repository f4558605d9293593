/*
 * Draws what the app's messages ask for on the line's map: each handler passes a message's data to
 * one of four layers, made once when the map opens. The two polyline layers share the drawable
 * filter, while the marker layers get a function that builds one marker per item.
 */
import { Layer } from '@/maps/page/Layer';
import { markers } from '@/maps/page/markers';
import { openMap, reportView } from '@/maps/page/openMap';
import { drawable, polylines } from '@/maps/page/polylines';
import { toPosition } from '@/maps/page/toPosition';

import type { BusMapCommand } from '../BusMap';

import { stationMarker } from './stationMarker';
import { vehicleMarker } from './vehicleMarker';

openMap<BusMapCommand>({ zoom: 12, viewMode: '2D', features: ['bg', 'point', 'road'] }, (map) => {
  const line = new Layer(map, polylines());
  const crowding = new Layer(map, polylines({ strokeWeight: 6.1, lineCap: 'butt', zIndex: 51 }));
  const stations = new Layer(map, markers(2));
  const vehicles = new Layer(map, markers(12));
  reportView(map);

  return {
    center_current_position: ({ data }) => map.setZoomAndCenter(14, toPosition(data.lng, data.lat)),
    set_polyLine: ({ data }) => line.draw(data.polyLine, drawable),
    set_crowding: ({ data }) => crowding.draw(data.oneResult, drawable),
    set_stations: ({ data, mapZoom }) =>
      stations.draw(data, (_, index) => stationMarker(data, index, Number(mapZoom))),
    bus_maker: ({ data, lineArr }) => vehicles.draw(data, (item) => vehicleMarker(item, lineArr)),
    set_FitView: () => map.setFitView(),
    clear_map: () => {
      map.clearMap();
      // clearMap empties the map, but the layers are objects of this page, so each is told as
      // well. A layer added above has to join this list.
      for (const layer of [line, crowding, stations, vehicles]) layer.forget();
    },
  };
});
