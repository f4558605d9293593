/*
 * Renders the hook against a scripted gateway and follows `maySignIn` from true to undefined
 * across a sign-in attempt.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';
import { ANY_PATH } from '../../../../gateway/Script';

import { useMine } from './useMine';

// Stands in for the screen's focus, so the hook can be rendered alone, as if in view.
jest.mock('@/app/useScreenFocus', () => ({ useScreenFocus: () => true }));

test('a sign-in is no longer taken for due once it was tried, until the server says so', async () => {
  await store.save('token', 't-1001-1');
  await store.save('userId', 1001);
  const gateway = connectGateway();
  gateway.next('/market/market/listsignstatus', { data: [] });
  const { result } = renderHook(useMine);
  await waitFor(() => expect(result.current.mine.maySignIn).toBe(true));

  // Set after `true` has been seen, so these answers can't touch the first load.
  gateway.always(ANY_PATH, { code: '4001' });
  await act(() => result.current.checkSignIn());
  expect(result.current.mine.maySignIn).toBeUndefined();
});
