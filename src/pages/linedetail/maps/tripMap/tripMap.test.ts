/** @jest-environment jsdom */
import type { LngLat, TransferPlanner, TransferSegment } from '@/maps/page/AMapApi';

import { openTestPage } from '../../../../../gateway/mapscript/openTestPage';
import type { TripMapCommand } from '../RouteDetailBottomMap';

import './tripMap';

/**
 * The third parameter of search is the callback that takes the status and the result.
 */
type Answer = Parameters<TransferPlanner['search']>[2];

/** The planner's answers, to be given when the test wants them. */
const answers: Answer[] = [];
// This planner answers nothing by itself: it keeps the callback, so a test decides when and in
// what order results arrive. The page reads Transfer inside openMap's callback, so the class must
// be in place before that runs.
window.AMap!.Transfer = class {
  search(_from: LngLat, _to: LngLat, done: Answer) {
    answers.push(done);
  }
};

const page = openTestPage<TripMapCommand>({ from: '澈港', to: '澈港市' });
// The tests share one page. Clearing it also outdates searches left from an earlier test, and
// emptying the list makes answers[0] this test's first search.
beforeEach(() => {
  page.send({ action: 'clear_map' });
  answers.length = 0;
});

const search = (start: string, end: string) =>
  page.send({
    action: 'segment_search',
    data: { start: { lng: 120, lat: 30, name: start }, end: { lng: '120.1', lat: 30, name: end } },
  });

const leg = (transit_mode: string): TransferSegment => ({
  transit_mode,
  transit: {
    path: [
      [120, 30],
      [120.1, 30],
    ],
  },
});
const plan = (...modes: string[]) => ({ plans: [{ segments: modes.map(leg) }] });

const names = () =>
  Array.from(document.querySelectorAll('.name'), ({ textContent }) => textContent);

/**
 * A ride's outline has the same colour as its stroke, so the width is needed to count each ride
 * once.
 */
const strokes = 'path[stroke=grey], path[stroke="#00c96d"][stroke-width="6"]';
const legs = () =>
  Array.from(document.querySelectorAll(strokes), (path) =>
    path.getAttribute('stroke') === 'grey' ? 'walk' : 'ride',
  );

test('the first plan is drawn between its ends, with a gap where no bus or metro goes', () => {
  search('东站', '码头');
  // TAXI has no look of its own, so four legs leave three strokes.
  answers[0]!('complete', plan('WALK', 'BUS', 'TAXI', 'SUBWAY'));
  expect(names()).toEqual(['东站', '码头']);
  expect(legs()).toEqual(['walk', 'ride', 'ride']);
});

test('only the last search counts, in whatever order the answers come', () => {
  search('东站', '码头');
  search('东站', '西站');
  answers[1]!('complete', plan('WALK'));
  answers[0]!('complete', plan('BUS'));
  expect(names()).toEqual(['东站', '西站']);
  expect(legs()).toEqual(['walk']);
});

test.each<[string, Parameters<Answer>[1]]>([
  ['no_data', {}],
  ['error', 'INVALID_USER_KEY'],
  ['complete', { plans: [] }],
])('after "%s" the map stays empty', (status, result) => {
  // A plan is drawn first, so that an empty map proves the second search removed it.
  search('东站', '码头');
  answers[0]!('complete', plan('BUS'));
  search('东站', '西站');
  answers[1]!(status, result);
  expect([...names(), ...legs()]).toEqual([]);
});
