/** @jest-environment jsdom */
import type { PickedPosition } from '@/maps/page/AMapApi';

import { openTestPage } from '../../../../../gateway/mapscript/openTestPage';
import type { StandInMap } from '../../../../../gateway/mapscript/StandInMap';
import type { AddressMapCommand } from '../DZMap';

import './addressMap';

const page = openTestPage<AddressMapCommand>();

/** A picker that names only what the test has it name. */
let succeed: (result: PickedPosition) => void;
let drag: () => void;
/**
 * Hands the map's drag and the page's success listener to the test. `start` does nothing, so no
 * place is named before `succeed` is called.
 */
class Picker {
  constructor({ map }: { map: StandInMap }) {
    drag = map.drag;
  }
  on = (_: string, listener: typeof succeed) => (succeed = listener);
  start() {}
}

/**
 * Sends a rider position and waits out the 500 ms after which the page may put it in place of the
 * picked location.
 */
async function start(lng: number) {
  page.send({ action: 'init_current_position_marker', data: { lng, lat: 30 } });
  await jest.advanceTimersByTimeAsync(500);
}

/**
 * The log is emptied first, so what is returned stems from this click alone.
 */
function confirm() {
  page.told.length = 0;
  document.querySelector<HTMLElement>('.picker-bar button')!.click();
  return page.told;
}

test('what is confirmed is never the hint, and never the rider’s position under a chosen name', async () => {
  jest.useFakeTimers();
  window.AMapUI = { loadUI: (_, done) => done(Picker as never) };
  page.send({ action: 'PositionPicker', data: {} });
  await start(120.1);
  // Nothing is picked yet and the bar shows its hint, so the click sends nothing.
  expect(confirm()).toEqual([]);

  // The picker names a place at 120.1001. Once the position has been sent and 500 ms have passed,
  // the name stays but the location is the rider's own, 120.1.
  succeed({ nearestPOI: '东站', position: { lng: 120.1001, lat: 30 } });
  await start(120.1);
  expect(confirm()).toEqual([
    { action: 'mapPosition', data: { name: '东站', location: '120.1,30' } },
  ]);

  const chosen = { id: 'B1', name: '<b>西站</b>', location: '120.2,30.1' };
  // The timer of this position is still running when the row is chosen, and the position at 120.4
  // comes after the choice. Neither may alter the chosen place.
  page.send({ action: 'init_current_position_marker', data: { lng: 120.3, lat: 30 } });
  page.send({ action: 'search_to_map', data: chosen });
  await start(120.4);
  expect(confirm()).toEqual([{ action: 'mapPosition', data: chosen }]);
  expect(document.querySelector('.picker-bar span')?.textContent).toBe('<b>西站</b>');

  // The same report is given twice: it is ignored while the place is chosen by name, and counts
  // once a drag has ended that.
  const nearest = { nearestPOI: '西站停车场', position: { lng: 120.2001, lat: 30.1 } };
  succeed(nearest);
  expect(confirm()).toEqual([{ action: 'mapPosition', data: chosen }]);
  drag();
  succeed(nearest);
  expect(confirm()).toMatchObject([{ data: { name: '西站停车场' } }]);
});

test('a command that fails is told in an alert', () => {
  const alert = jest.spyOn(window, 'alert').mockImplementation(() => {});
  page.send({ action: 'search_to_map', data: { name: '无处', location: '' } });
  expect(alert).toHaveBeenCalledWith(expect.stringMatching(/^error=/));
});
