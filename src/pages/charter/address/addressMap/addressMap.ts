import { tellApp } from '@/components/html/appChannel';
import type { AMapMap } from '@/maps/page/AMapApi';
import { openMap, reportView } from '@/maps/page/openMap';
import { toPosition } from '@/maps/page/toPosition';

import type { AddressMapCommand } from '../DZMap';

import { PickerBar } from './PickerBar';

/** The picker needs this long to name a place that the map was sent to. */
const NAMING_MS = 500;

const alerting =
  <Message>(handle: (message: Message) => void) =>
  (message: Message) => {
    try {
      handle(message);
    } catch (error) {
      alert(`error=${(error as Error).message}`);
    }
  };

function startPicker(map: AMapMap, bar: PickerBar): void {
  bar.show();
  window.AMapUI!.loadUI(['misc/PositionPicker'], (PositionPicker) => {
    const picker = new PositionPicker({ mode: 'dragMap', map });
    picker.on('success', ({ nearestPOI, position }) => {
      // The app has taken the map there: what lies nearest is not what the rider chose.
      if (bar.isChosenByName) return;
      bar.pick({ name: nearestPOI, location: `${position.lng},${position.lat}` });
    });
    picker.start();
    // It reports only after a move.
    map.panBy(0, 1);
    map.addControl(new window.AMap!.ToolBar({ liteStyle: true }));
  });
}

openMap<AddressMapCommand>({ zoom: 15 }, (map) => {
  const bar = new PickerBar((place) => tellApp('mapPosition', place));
  /** From then on, the rider's own position would only take the map away from their choice. */
  let hasChosen = false;
  map.on('dragging', () => {
    hasChosen = true;
    bar.isChosenByName = false;
  });
  reportView(map);

  return {
    PositionPicker: alerting(() => startPicker(map, bar)),
    init_current_position_marker: alerting(({ data: { lng, lat } }) => {
      if (hasChosen) return;
      map.setCenter(toPosition(lng, lat));
      setTimeout(() => {
        if (!hasChosen && bar.picked)
          bar.pick({ name: bar.picked.name, location: `${lng},${lat}` });
      }, NAMING_MS);
    }),
    search_to_map: alerting(({ data }) => {
      const [lng, lat] = data.location.split(',');
      hasChosen = true;
      bar.isChosenByName = true;
      map.setCenter(toPosition(lng, lat));
      bar.pick(data);
    }),
    clear_map: alerting(() => map.clearMap()),
  };
});
