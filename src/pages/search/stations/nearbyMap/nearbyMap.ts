/*
 * Runs inside the map page: it turns the app's commands into markers and moves, and tells the app
 * when a drag starts.
 */
import { tellApp } from '@/components/html/appChannel';
import { Layer } from '@/maps/page/Layer';
import { markers } from '@/maps/page/markers';
import { openMap, reportView } from '@/maps/page/openMap';
import { toPosition } from '@/maps/page/toPosition';

import type { HomeMapCommand } from '../HomeMap';
import { placeMarker } from '../placeMarker';

openMap<HomeMapCommand>({ zoom: 16 }, (map) => {
  const stations = new Layer(map, markers(2));
  reportView(map);
  map.on('dragstart', () => tellApp('mapDragstart', null));

  // Both steps are needed: `clearMap` empties the map itself, while `forget` makes the layer drop
  // its record of what it drew, so the same stations can be drawn again.
  const clear = () => {
    map.clearMap();
    stations.forget();
  };
  return {
    set_stations: ({ data }) => stations.draw(data, placeMarker),
    add_current_position_marker: ({ data }) =>
      map.setZoomAndCenter(15, toPosition(data.lng, data.lat)),
    clear_map: clear,
    driving_search: clear,
  };
});
