/*
 * Checks the gateway's nearby stations and moving vehicles through the app's own API functions.
 * Each test puts a new gateway in place of the global `fetch` before it asks.
 */
import { dataOr } from '@/api/answers';
import { getLineInfoById, getNearLineByQuery } from '@/api/lineData';

import { directions } from '../city/directions';
import { createGateway } from '../createGateway';

test('the stations come nearest first, and one lies beyond what was asked for', async () => {
  globalThis.fetch = createGateway().fetch;
  const here = { lon: 120, lat: 30, radius: '500', ctype: 'gcj02' } as const;
  const { stations } = await dataOr(getNearLineByQuery(here), {});
  const distances = stations!.map(({ stationDist }) => Number(stationDist));
  expect(distances).toEqual([...distances].sort((a, b) => a - b));
  expect(distances[0]).toBe(120);
  expect(distances.filter((metres) => metres > 500)).toHaveLength(1);
});

test.each(directions.map(({ uuid }) => uuid))(
  'vehicles of %s approach a station, pass it and come round again',
  async (lineUuid) => {
    // The gateway reads this variable through `clock`, so the loop moves its time without waiting.
    let now = Date.UTC(2025, 0, 1);
    globalThis.fetch = createGateway({ clock: () => now }).fetch;

    const distances: number[] = [];
    // Half an hour in steps of 30 seconds makes 60 samples.
    for (const end = now + 1_800_000; now < end; now += 30_000) {
      const { busListBefore } = await dataOr(getLineInfoById({ lineUuid, statSeq: 3 }), {});
      const vehicle = busListBefore?.find(({ busGps }) => busGps.endsWith('1'));
      // -1 stands for no vehicle ahead; the minimum below leaves it out.
      distances.push(vehicle ? Number(vehicle.busSemeter) : -1);
    }
    // The distance shrinks as a vehicle comes near, so a rise means that the next approach has
    // begun.
    const approaches = distances.filter((metres, at) => at > 0 && metres > distances[at - 1]!);
    expect(approaches.length).toBeGreaterThan(1);
    expect(Math.min(...distances.filter((metres) => metres >= 0))).toBeLessThan(210);
  },
);
