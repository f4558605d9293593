/*
 * Checks the camera's arithmetic, mostly by where a spot lands in pixels from the middle of the
 * view.
 */
import { dragged, fitting, zoomedAround, type Camera } from './camera';
import { LngLat } from './LngLat';
import { project, unproject, worldWidth, type Spot } from './projection';

const centre = project(new LngLat(120, 30));

/** Where a camera shows a spot, in pixels from the middle. */
const seen = ({ centre: middle, zoom }: Camera, spot: Spot): [number, number] => [
  Math.round((spot.x - middle.x) * worldWidth(zoom)),
  Math.round((spot.y - middle.y) * worldWidth(zoom)),
];

test('a place comes back from the map as it went in', () => {
  const { lng, lat } = unproject(centre);
  expect([lng, lat]).toEqual([expect.closeTo(120, 9), expect.closeTo(30, 9)]);
});

test('the map zooms around the fingers', () => {
  const before = { centre, zoom: 14 };
  const point = { x: 100, y: -40 };
  // Dragging by the opposite of the point brings what lies there to the middle, so the new centre
  // is the spot under the fingers.
  const spot = dragged(before, -point.x, -point.y).centre;
  // The change of 30 runs into the upper limit of 20, and the spot must hold still there too.
  for (const change of [1, -2.5, 30])
    expect(seen(zoomedAround(before, change, point), spot)).toEqual([100, -40]);
});

test('everything fits into the view, beside what is to stay free', () => {
  const corners = [new LngLat(120, 30), new LngLat(120.02, 30.005)].map(project);
  const camera = fitting(corners, { width: 300, height: 200 }, [10, 20, 30, 90]);
  const [west, east] = corners.map((corner) => seen(camera, corner));
  expect(west![0]).toBeGreaterThanOrEqual(-150 + 30);
  expect(east![0]).toBeLessThanOrEqual(150 - 90);
  // 300 - 30 - 90 leaves 180 pixels. Rounding the zoom down to hundredths costs a little of that,
  // hence 175.
  expect(east![0] - west![0]).toBeGreaterThan(175);
  // The free margins are 10 above and 20 below, so the middle moves up by (20 - 10) / 2.
  expect((west![1] + east![1]) / 2).toBeCloseTo(-5, 0);
});
