import { Layer } from '@/pages/linedetail/mapkit/page/Layer';
import { markers } from '@/pages/linedetail/mapkit/page/markers';
import { openMap, reportView } from '@/pages/linedetail/mapkit/page/openMap';
import { toPosition } from '@/pages/linedetail/mapkit/page/toPosition';

import type { HomeMapCommand } from '../HomeMap';
import { placeMarker } from '../placeMarker';

openMap<HomeMapCommand>({ zoom: 16 }, (map) => {
  const stations = new Layer(map, markers(2));
  reportView(map);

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
