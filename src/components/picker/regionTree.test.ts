/*
 * Flattens the region tree into its full paths and checks their depth and uniqueness.
 */
import type { PickerOption } from './columnsOf';
import { regionTree } from './regionTree';

/**
 * An option without `children` ends a path, so a branch that stops early shows up as a shorter
 * one.
 */
const paths = (options: readonly PickerOption[]): string[][] =>
  options.flatMap(({ value, children }) =>
    children ? paths(children).map((rest) => [value, ...rest]) : [[value]],
  );

it('has three levels everywhere, and names that tell each region from its neighbours', () => {
  const all = paths(regionTree());
  expect(all).toContainEqual(['北京市', '北京市', '东城区']);
  expect(all.filter((path) => path.length !== 3)).toEqual([]);
  expect(new Set(all.map(String)).size).toBe(all.length);
});
