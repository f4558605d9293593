/*
 * Runs `SearchCentre` against a fake map and fake calls, with fake timers so that its one-second
 * pause takes no real time. `open` records which actions the map was sent, which points were
 * searched around and how often a new place was announced. Each test then moves the clock by hand
 * to look at the state before and after the pause.
 */
import type { MapPoint } from '@/maps/MapMessage';

import type { StationMarker } from '../records';

import { SearchCentre } from './SearchCentre';
import type { PickerMapCommand } from './TravelPlanningMap';

const rider = { lng: 120, lat: 30 };
const station: StationMarker = { type: '1', name: '市民广场', lng: 120, lat: 30 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A default applies only to undefined, so a test passes null to say that there is no fix;
 * `riderPosition` turns it back into undefined.
 */
function open({ position = rider as MapPoint | null, markers = [station] } = {}) {
  const sent: PickerMapCommand['action'][] = [];
  const asked: MapPoint[] = [];
  const calls = {
    findMarkers: async (around: MapPoint) => {
      asked.push(around);
      return markers;
    },
    riderPosition: async () => position ?? undefined,
  };
  const postMessage = ({ action }: PickerMapCommand) => void sent.push(action);
  const onKnown = jest.fn();
  const centre = new SearchCentre({ current: { postMessage } }, calls, onKnown);
  return { centre, sent, asked, onKnown };
}

test('the place is known at once, and the map follows', async () => {
  const { centre, sent, asked, onKnown } = open();
  // Not awaited: `locate` waits for a pause that ends only when the test moves the clock, so
  // awaiting it here would hang.
  void centre.locate();
  // Lets the settled promises run on without ending the pause.
  await jest.advanceTimersByTimeAsync(0);
  expect([centre.point, onKnown.mock.calls.length, sent]).toEqual([rider, 1, []]);
  await jest.advanceTimersByTimeAsync(1000);
  expect([asked, sent]).toEqual([[rider], ['init_current_position_marker', 'set_stations']]);
});

test('a drag takes the place of the fix, and asks once, at its end', async () => {
  const { centre, sent, asked, onKnown } = open();
  void centre.locate();
  await jest.advanceTimersByTimeAsync(0);
  // These steps fall within the pause and cancel the rest of `locate`. The one call of `onKnown`
  // is still that of the fix, and the pin command is never sent.
  for (const lng of [120.1, 120.2])
    centre.hear({ action: 'draging_map', data: { lng, lat: 30.1 } });
  expect(onKnown).toHaveBeenCalledTimes(1);
  centre.hear({ action: 'draged_map', data: '120.3,30.1' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(centre.point).toEqual({ lng: '120.3', lat: '30.1' });
  expect([asked, sent]).toEqual([[centre.point], ['set_stations']]);
});

test('without a fix only a drag makes a place known', async () => {
  const { centre, asked, onKnown } = open({ position: null });
  // Can be awaited, since without a fix `locate` returns before its pause.
  await centre.locate();
  expect([centre.point, onKnown.mock.calls.length]).toEqual([undefined, 0]);
  centre.hear({ action: 'draged_map', data: '120.3,30.1' });
  // The search is asked for within `hear` itself, so no timer has to run first.
  expect([asked.length, onKnown.mock.calls.length]).toEqual([1, 1]);
});

test('a closed screen is left alone, and an empty answer says nothing', async () => {
  const closed = open();
  void closed.centre.locate();
  await jest.advanceTimersByTimeAsync(0);
  closed.centre.close();
  await jest.advanceTimersByTimeAsync(1000);
  expect([closed.asked, closed.sent]).toEqual([[], []]);

  const { centre, sent } = open({ markers: [] });
  centre.hear({ action: 'draged_map', data: '120.3,30.1' });
  await jest.advanceTimersByTimeAsync(0);
  expect(sent).toEqual([]);
});
