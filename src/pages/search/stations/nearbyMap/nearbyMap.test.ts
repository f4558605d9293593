/** @jest-environment jsdom */
import { openTestPage } from '../../../../../gateway/mapscript/openTestPage';
import type { StationMarker } from '../../records';
import type { HomeMapCommand } from '../HomeMap';

import './nearbyMap';

/**
 * One page serves the whole file, so markers and recorded answers would carry over from test to
 * test without the reset below.
 */
const page = openTestPage<HomeMapCommand>();
// The record is emptied after the map is cleared, so whatever clearing reports goes with it.
// Setting the length keeps the same array, which the page may go on filling.
beforeEach(() => {
  page.send({ action: 'clear_map' });
  page.told.length = 0;
});

const marker = (name: string, type: '1' | '2' = '1'): StationMarker => ({
  type,
  name,
  lng: 120,
  lat: 30,
});
const draw = (...data: StationMarker[]) => page.send({ action: 'set_stations', data });
const names = () => page.markers().map(({ textContent }) => textContent);

// A name that looks like markup must appear as plain text, and a click must give back the whole
// marker that was drawn. An empty list removes what was there.
test('each list takes the place of the one before', () => {
  draw(marker('东站'), marker('<img src=x>', '2'));
  expect(names()).toEqual(['东站', '<img src=x>']);
  page.markers()[1]!.click();
  expect(page.told).toEqual([{ action: 'clickMarker', data: marker('<img src=x>', '2') }]);
  draw(marker('西站'));
  expect(names()).toEqual(['西站']);
  draw();
  expect(names()).toEqual([]);
});

// The same station is drawn before and after, so a layer that still took it for drawn would leave
// the map empty and fail here.
test.each(['clear_map', 'driving_search'] as const)('after %s all is drawn anew', (action) => {
  draw(marker('东站'));
  page.send({ action });
  expect(names()).toEqual([]);
  draw(marker('东站'));
  expect(names()).toEqual(['东站']);
});

// The map starts at zoom 16 and the command sets 15, so a zoom is reported as well as a move. The
// answers are read one animation frame later. The centre comes back as "lng,lat", the form that
// `StationMap.hear` splits at the comma.
test('the map moves to a point in texts', async () => {
  page.send({ action: 'add_current_position_marker', data: { lng: '120.5', lat: '30.5' } });
  await new Promise((resolve) => requestAnimationFrame(resolve));
  expect(page.told).toEqual([
    { action: 'mapZoomend', data: 15 },
    { action: 'mapMoveend', data: '120.5,30.5' },
  ]);
});
