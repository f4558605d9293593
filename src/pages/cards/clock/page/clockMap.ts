/*
 * Draws on the clock map when the screen asks for it. The function given to openMap receives the
 * map and returns one handler for each action of ClockMapCommand, under the same name.
 */
import { namedStation, STATION_OFFSET } from '@/maps/page/labels';
import { openMap, reportView } from '@/maps/page/openMap';
import { markup } from '@/utils/markup';

import type { ClockMapCommand } from '../ClockCardMap';
import { samples } from '../samples';

const RED = '#C7000A';

openMap<ClockMapCommand>({ zoom: 15 }, (map) => {
  // Read inside the callback, since the global AMap must have loaded before its classes can be
  // taken.
  const { Marker, Pixel, DistrictLayer } = window.AMap!;
  reportView(map);
  return {
    set_stations() {
      const { html } = namedStation(
        markup`<i class="spot"></i>`,
        samples.station,
        undefined,
        'clocked',
      );
      const offset = new Pixel(...STATION_OFFSET);
      map.add(
        new Marker({ position: window.pageSettings.centre, content: html, offset, zIndex: 2 }),
      );
    },
    set_districts() {
      const styles = {
        fill: 'rgba(199, 0, 10, .2)',
        'stroke-width': 10,
        'city-stroke': RED,
        'county-stroke': RED,
      };
      const layer = { adcode: samples.adcodes, depth: 2, styles };
      // The map opens at zoom 15 and this layer shows from 1 to 12, so districts appear only after
      // zooming out.
      new DistrictLayer.Province({ ...layer, zooms: [1, 12] }).setMap(map);
    },
  };
});
