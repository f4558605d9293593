import { onAppMessage, tellApp, type Handlers } from '@/components/html/appChannel';

import type { MapMessage } from '../MapMessage';

import type { AMapMap, MapOptions } from './AMapApi';

const STYLE = 'amap://styles/whitesmoke';
const FAILURE = '地图加载失败，请稍后再试';

/**
 * Opens the page's map. `prepare` gives what the map does for each message of the screen; from the
 * page's load on they are heard.
 */
export function openMap<Message extends MapMessage>(
  options: Omit<MapOptions, 'center'>,
  prepare: (map: AMapMap) => Handlers<Message>,
): void {
  const start = () => {
    if (!window.AMap) {
      document.getElementById('map')!.textContent = FAILURE;
      return;
    }
    const map = new window.AMap.Map('map', {
      center: window.pageSettings.centre,
      mapStyle: STYLE,
      resizeEnable: true,
      // The vehicles' headings count from north at the top.
      rotateEnable: false,
      ...options,
    });
    onAppMessage(prepare(map));
  };
  window.addEventListener('load', start, { once: true });
}

/** Tells the screen where the map has gone, after each move and zoom. */
export function reportView(map: AMapMap): void {
  map.on('moveend', () => tellApp('mapMoveend', map.getCenter().toString()));
  map.on('zoomend', () => tellApp('mapZoomend', map.getZoom()));
}
