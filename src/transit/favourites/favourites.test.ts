/*
 * Runs the favourites functions against a test gateway that keeps the list, so that each change is
 * checked by loading again. The gateway can be told to refuse or drop the next answer to a path.
 * `changed` counts the events by which other lists learn to reload.
 */
import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';

import { connectGateway, type Gateway } from '../../../gateway/createGateway';

import { findFavourite, loadFavourites, toggleFavourite } from './favourites';

/**
 * The opposite direction of the stored favourite `12_0`, so the tests also cover matching across
 * directions.
 */
const line = { lineUuid: '12_1', s2eNum: '12' };

let gateway: Gateway;
const changed = jest.fn();
jest.spyOn(console, 'warn').mockImplementation();

// A new gateway brings back the one stored favourite, and the token logs the rider in. The
// listener below is added once for all tests, so its count must start at zero here.
beforeEach(async () => {
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
  changed.mockClear();
});
eventBus.addListener('collectionUpdata', changed);

test('a line is taken away in whichever direction it was added, and added again', async () => {
  const stored = findFavourite((await loadFavourites())!, line.lineUuid);
  expect(stored?.objId).toBe('12_0');
  // The whole line id has to match: `1` is only the beginning of `12`.
  expect(findFavourite([stored!], '1_0')).toBeUndefined();

  expect(await toggleFavourite(line, stored)).toBeNull();
  expect(await loadFavourites()).toEqual([]);
  expect(changed).toHaveBeenCalledTimes(1);

  const added = await toggleFavourite(line);
  expect(await loadFavourites()).toEqual([added]);
  expect(changed).toHaveBeenCalledTimes(2);
});

test('a refused change leaves everything as it was', async () => {
  const [stored] = (await loadFavourites())!;
  gateway.next('/universal/user/v1/delCollection', { code: '5000', message: '请重试' });
  // `toBe` asks for the very object that was passed in, not a copy.
  expect(await toggleFavourite(line, stored)).toBe(stored);
  expect(changed).not.toHaveBeenCalled();
});

test('a line of which nobody could tell is not added twice', async () => {
  const [stored] = (await loadFavourites())!;
  // Without a second argument the favourites are loaded first; `12_0` is found and given back, and
  // no change is sent.
  expect(await toggleFavourite(line)).toEqual(stored);
  gateway.next('/universal/user/v2/getCollection', { dropped: true });
  expect(await toggleFavourite({ lineUuid: '8_0', s2eNum: '8' })).toBeUndefined();
  expect(await loadFavourites()).toEqual([stored]);
});

test('after a lost answer nobody can tell, and every list asks again', async () => {
  const [stored] = (await loadFavourites())!;
  gateway.next('/universal/user/v1/delCollection', { dropped: true });
  expect(await toggleFavourite(line, stored)).toBeUndefined();
  // The deletion may have reached the server, so the event goes out although the result is
  // unknown.
  expect(changed).toHaveBeenCalledTimes(1);
});

test('nothing is asked or changed without a login', async () => {
  await store.delete('token');
  expect(await loadFavourites()).toEqual([]);
  expect(await toggleFavourite(line)).toBeUndefined();
  // The login check comes before any request, in loading as in toggling.
  expect(gateway.requests).toEqual([]);
  expect(changed).not.toHaveBeenCalled();
});
