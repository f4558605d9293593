/*
 * Checks that 12_1 pushes out 12_0, as both share the part before the underscore, and lands after
 * 5_1.
 */
import { store } from '@/app/store';

import { rememberLineDirection } from './rememberLineDirection';

it('keeps one direction for each line, the newest last', async () => {
  await rememberLineDirection('12_0');
  await rememberLineDirection('5_1');
  await rememberLineDirection('12_1');
  expect(await store.get('userLineDirection')).toEqual(['5_1', '12_1']);
});
