/*
 * Checks the shift of one point inside the box, and that one outside comes back unchanged.
 */
import { toGcj02 } from './toGcj02';

it('shifts positions in China alone', () => {
  const shifted = toGcj02({ latitude: 39.915, longitude: 116.404 });
  expect(shifted.latitude).toBeCloseTo(39.916404, 6);
  expect(shifted.longitude).toBeCloseTo(116.410244, 6);

  const paris = { latitude: 48.85, longitude: 2.35 };
  expect(toGcj02(paris)).toEqual(paris);
});
