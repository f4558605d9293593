/*
 * Runs the hook against a test gateway that starts with the favourite `12_0`. The tests cover
 * reloading after a change made elsewhere, taps that overlap, and a tap after a failed load.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { store } from '@/app/store';

import { connectGateway } from '../../../gateway/createGateway';

import { toggleFavourite } from './favourites';
import { useFavourites } from './useFavourites';

jest.spyOn(console, 'warn').mockImplementation();

test('a list that is on view follows what other screens change', async () => {
  connectGateway();
  await store.save('token', 't-1001-1');
  const { result } = renderHook(() => useFavourites());
  expect(result.current.now.state).toBe('loading');
  await waitFor(() => expect(result.current.favourites).toHaveLength(1));
  // This goes past the hook's own `toggle`, so only the `collectionUpdata` event can tell the hook
  // to reload.
  await act(() => toggleFavourite({ lineUuid: '8_1', s2eNum: '8' }));
  await waitFor(() => expect(result.current.favourites).toHaveLength(2));
});

test('quick taps on both directions of a line add one favourite', async () => {
  connectGateway();
  await store.save('token', 't-1001-1');
  const { result } = renderHook(() => useFavourites());
  await waitFor(() => expect(result.current.favourites).toHaveLength(1));
  // Both taps happen before either change runs, so both want to add. The second waits for the
  // first and its reload, then finds `8_0` for its `8_1` and sends nothing.
  const taps = ['8_0', '8_1'].map((lineUuid) => result.current.toggle({ lineUuid, s2eNum: '8' }));
  await act(() => Promise.all(taps));
  expect(result.current.favourites?.map(({ lineUuid }) => lineUuid)).toEqual(['12_0', '8_0']);
});

test('a favourite that could not be loaded is not added again', async () => {
  const gateway = connectGateway();
  await store.save('token', 't-1001-1');
  // Only the first load is dropped. The tap loads again, finds `12_0`, and so has nothing left to
  // add.
  gateway.next('/universal/user/v2/getCollection', { dropped: true });
  const { result } = renderHook(() => useFavourites());
  await waitFor(() => expect(result.current.now.state).toBe('failed'));
  await act(() => result.current.toggle({ lineUuid: '12_1', s2eNum: '12' }));
  expect(result.current.favourites.map(({ lineUuid }) => lineUuid)).toEqual(['12_0']);
  expect(gateway.requests.map(({ path }) => path)).not.toContain(
    '/universal/user/v2/setCollection',
  );
});
