/*
 * Runs inside the map page and answers two commands: one draws a plan, the other empties the map.
 * Drawing adds the pins and paths first and fits the view afterwards, so that the view can take
 * them in.
 */
import type { AMapMap } from '@/maps/page/AMapApi';
import { picture } from '@/maps/page/labels';
import { Layer } from '@/maps/page/Layer';
import { openMap, reportView } from '@/maps/page/openMap';
import { busPicture } from '@/maps/page/pageSettings';
import { drawable, polylines } from '@/maps/page/polylines';

import type { PlanMapCommand } from '../GoBusStopMap';

const PIN = { width: 19, height: 31 };
/** Free pixels at the top, bottom, left and right: pins stand above their points. */
const MARGINS = [72, 72, 40, 40];

/** Its tip stands on the point. */
function addPin(map: AMapMap, name: string, file: string, lng?: number, lat?: number): void {
  // Compares with undefined because 0 is a valid coordinate.
  if (lng === undefined || lat === undefined) return;
  const { Marker, Pixel } = window.AMap!;
  const { html } = picture(busPicture(`aiAgent/${file}`), PIN.width, PIN.height, name);
  // Moves the picture left by 9.5 and up by 31 pixels, from its top left corner to its tip.
  const offset = new Pixel(-PIN.width / 2, -PIN.height);
  map.add(new Marker({ position: [lng, lat], content: html, offset }));
}

openMap<PlanMapCommand>({ zoom: 16 }, (map) => {
  const route = new Layer(map, polylines());
  reportView(map);
  return {
    set_polyLine: ({ data }) => {
      addPin(map, '起点', 'start_icon.png', data.startLon, data.startLat);
      addPin(map, '终点', 'end_iocn.png', data.endLon, data.endLat);
      route.draw(data.polyLine, (piece) => drawable({ ...piece, outlineColor: '#ffeeff' }));
      map.setFitView(null, false, MARGINS);
    },
    // `clearMap` empties the map without going through the layer, so the layer has to forget its
    // shapes as well.
    clear_map: () => {
      map.clearMap();
      route.forget();
    },
  };
});
