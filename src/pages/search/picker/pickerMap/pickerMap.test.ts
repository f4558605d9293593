/** @jest-environment jsdom */
import { openTestPage } from '../../../../../gateway/mapscript/openTestPage';
import type { StationMarker } from '../../records';
import type { PickerMapCommand } from '../TravelPlanningMap';

import './pickerMap';

/**
 * Importing `pickerMap` opens the map once, so the tests share one page and each has to start from
 * a cleared one.
 */
const page = openTestPage<PickerMapCommand>();
beforeEach(() => {
  page.send({ action: 'clear_map' });
  // Empties the array in place, after the clearing, so that a test sees only what it caused
  // itself.
  page.told.length = 0;
});

/**
 * Latitude is text here and a number in `card`, as a marker may carry either.
 */
const station = (name: string, lng = 120): StationMarker => ({ type: '1', name, lng, lat: '30' });
const card: StationMarker = { type: '2', name: '<b>充值点</b>', lng: '120.01', lat: 30 };
const names = () => page.markers().map(({ textContent }) => textContent);
const pins = () => document.querySelectorAll('img[src*=loc_bg]');

test('markers gather, each place once, and tell what they were made from', () => {
  page.send({ action: 'set_stations', data: [station('东站'), card] });
  page.send({ action: 'set_stations', data: [station('东站'), station('东站', 120.1)] });
  // The repeated stop is drawn once, while the same name at 120.1 counts as another place. The
  // tags in the second name show as plain text.
  expect(names()).toEqual(['东站', '<b>充值点</b>', '东站']);
  page.markers()[1]!.click();
  expect(page.told).toEqual([{ action: 'clickMarker', data: card }]);

  page.send({ action: 'driving_search' });
  page.send({ action: 'set_stations', data: [station('西站')] });
  expect(names()).toEqual(['西站']);
});

test('there is one pin, also after the map was cleared', () => {
  page.send({ action: 'init_current_position_marker', data: { lng: '120.1', lat: '30' } });
  page.send({ action: 'add_current_position_marker', data: { lng: 120.2, lat: 30 } });
  expect(pins()).toHaveLength(1);
  // Clearing takes the pin off the map, so the next command has to build a new one instead of
  // moving the old.
  page.send({ action: 'clear_map' });
  expect(pins()).toHaveLength(0);
  page.send({ action: 'add_current_position_marker', data: { lng: 120.2, lat: 30 } });
  expect(pins()).toHaveLength(1);
});
