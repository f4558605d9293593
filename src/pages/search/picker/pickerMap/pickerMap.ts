/*
 * Runs the picker's map inside its web page, with one pin for the place meant and the markers
 * gathered so far. Commands from the app arrive at the handlers returned to `openMap`; drags go
 * the other way through `tellApp`, at each step and once more at the end.
 */
import { tellApp } from '@/components/html/appChannel';
import type { AMapMap, MapMarker, MapPosition } from '@/maps/page/AMapApi';
import { picture } from '@/maps/page/labels';
import { Layer } from '@/maps/page/Layer';
import { markers } from '@/maps/page/markers';
import { openMap } from '@/maps/page/openMap';
import { toPosition } from '@/maps/page/toPosition';

import type { StationMarker } from '../../records';
import { placeMarker } from '../../stations/placeMarker';
import type { PickerMapCommand } from '../TravelPlanningMap';

const PIN = { width: 25, height: 35 };

/** Its tip stands on the place. */
function buildPin(position: MapPosition): MapMarker {
  const { Marker, Pixel } = window.AMap!;
  const address = `${window.pageSettings.objectStorage}/imgs/loc_bg.png`;
  // The offset is -12.5 across and -35 down, which brings the middle of the picture's lower edge
  // onto the position.
  return new Marker({
    position,
    content: picture(address, PIN.width, PIN.height).html,
    offset: new Pixel(-PIN.width / 2, -PIN.height),
    zIndex: 12,
  });
}

function pinOn(map: AMapMap) {
  let pin: MapMarker | undefined;
  return {
    moveTo(position: MapPosition): void {
      if (pin) return pin.setPosition(position);
      pin = buildPin(position);
      map.add(pin);
    },
    // Drops only the reference; taking the pin off the map is left to `clearMap`.
    forget: () => (pin = undefined),
  };
}

/**
 * Joining makes text of the coordinates, so 30 and '30' give the same key.
 */
const keyOf = ({ type, name, lng, lat }: StationMarker) => [type, name, lng, lat].join();

openMap<PickerMapCommand>({ zoom: 16 }, (map) => {
  const layer = new Layer(map, markers(2));
  const pin = pinOn(map);
  /** All that was found around the places where the map has been. */
  const found = new Map<string, StationMarker>();

  map.on('dragging', () => {
    const { lng, lat } = map.getCenter();
    pin.moveTo([lng, lat]);
    tellApp('draging_map', { lng, lat });
  });
  // The text is longitude, comma, latitude, which `SearchCentre` splits again.
  map.on('dragend', () => tellApp('draged_map', map.getCenter().toString()));

  // All four belong together: a pin still remembered would be moved without being on the map, and
  // markers left in `found` would return with the next stations.
  const clear = () => {
    map.clearMap();
    layer.forget();
    found.clear();
    pin.forget();
  };
  return {
    init_current_position_marker: ({ data }) => {
      const position = toPosition(data.lng, data.lat);
      pin.moveTo(position);
      map.setZoomAndCenter(16, position);
    },
    add_current_position_marker: ({ data }) => pin.moveTo(toPosition(data.lng, data.lat)),
    set_stations: ({ data }) => {
      for (const marker of data) found.set(keyOf(marker), marker);
      layer.draw([...found.values()], placeMarker);
    },
    clear_map: clear,
    driving_search: clear,
  };
});
