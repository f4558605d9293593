/*
 * Checks the search for the nearest point against a mocked map service: the split into groups, a
 * group that fails, the comparison of distances and the cases without a result.
 */
import { GMapgetDistance } from '@/api/mapService';

import { askNearestPoint } from './askNearestPoint';

jest.mock('@/api/mapService', () => ({ GMapgetDistance: jest.fn() }));

const measure = jest.mocked(GMapgetDistance);
const line = Array.from({ length: 250 }, (_, index) => [120 + index / 1000, 30] as const);

/** Distances by place in the group, from 1. */
const answer = (distances: Record<string, string>) => ({
  status: '1',
  results: Object.entries(distances).map(([origin_id, distance]) => ({ origin_id, distance })),
});

// Queued answers are dropped between tests, and console.warn is muted because a failed group logs
// there.
beforeEach(() => {
  measure.mockReset();
  jest.spyOn(console, 'warn').mockReturnValue();
});

it('finds the nearest point over all groups, comparing distances as numbers', async () => {
  // The second group fails and is skipped. The third starts at index 200, so its origin 7 is 200 +
  // 7 - 1 = 206. Origin 8 is as near, but the stable sort keeps the earlier one. Compared as text,
  // "1000" would come first.
  measure
    .mockResolvedValueOnce(answer({ 1: '1000' }))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(answer({ 6: '930', 7: '95', 8: '95' }));
  expect(await askNearestPoint([120.2, 30.1], line)).toBe(206);

  const groups = measure.mock.calls.map(([{ origins }]) => origins.split('|'));
  expect(groups.map((group) => group.length)).toEqual([100, 100, 50]);
  expect(groups[2]?.[0]).toBe('120.2,30');
  expect(measure.mock.lastCall?.[0].destination).toBe('120.2,30.1');
});

it('has no answer for a line without points or without distances', async () => {
  // An answer without results counts as an empty group.
  measure.mockResolvedValue({ status: '0', info: 'OVER_LIMIT' });
  expect(await askNearestPoint([120, 30], [])).toBeUndefined();
  expect(await askNearestPoint([120, 30], line)).toBeUndefined();
});
