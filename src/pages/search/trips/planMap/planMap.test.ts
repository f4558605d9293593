/** @jest-environment jsdom */
import { openTestPage } from '../../../../../gateway/mapscript/openTestPage';
import type { PlanMapCommand, PlanPiece } from '../GoBusStopMap';

import './planMap';

/**
 * Importing `planMap` has set up the one page that all tests here share, so each test has to start
 * from a cleared map.
 */
const page = openTestPage<PlanMapCommand>();
beforeEach(() => page.send({ action: 'clear_map' }));

const piece = (strokeColor: string, strokeStyle: PlanPiece['strokeStyle']): PlanPiece => ({
  path: [
    [120, 30],
    [120.1, 30],
  ],
  strokeColor,
  strokeStyle,
});
const ends = { startLon: 120, startLat: 30, endLon: 120.1, endLat: 30 };
/**
 * Pins are recognised by the alternative text of their pictures.
 */
const pins = () => Array.from(document.querySelectorAll('img'), ({ alt }) => alt);
/**
 * Counts by stroke colour, which tells walks from rides.
 */
const lines = (colour: string) => document.querySelectorAll(`path[stroke="${colour}"]`).length;

test('a plan has its rides, its walks and a pin at each end', () => {
  const polyLine = [piece('#999999', 'dashed'), piece('#1b81a8', 'solid')];
  page.send({ action: 'set_polyLine', data: { polyLine, ...ends } });
  expect([pins(), lines('#999999'), lines('#1b81a8')]).toEqual([['起点', '终点'], 1, 1]);

  // New lines replace the old ones, but pins stay until `clear_map`, even when the second drawing
  // names no ends.
  page.send({ action: 'set_polyLine', data: { polyLine: [] } });
  expect([pins(), lines('#999999'), lines('#1b81a8')]).toEqual([['起点', '终点'], 0, 0]);
});

test('an end that nobody knows has no pin', () => {
  // The start lacks both coordinates, so `addPin` skips it.
  page.send({ action: 'set_polyLine', data: { polyLine: [], endLon: 120, endLat: 30 } });
  expect(pins()).toEqual(['终点']);
});
