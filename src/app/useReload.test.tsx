/*
 * Checks how many loads useReload starts when a screen is covered once and shown again. Each row
 * sets the token, the page above and needsLogin, then drives one round through the mocked focus.
 */
import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from './eventBus';
import { routerHelper, type RouteName } from './navigation/routerHelper';
import { store } from './store';
import { useReload } from './useReload';

let mockIsOnTop = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'RideRecordPage' }),
}));
jest.mock('./useScreenFocus', () => ({ useScreenFocus: () => mockIsOnTop }));

test.each<[string, RouteName, boolean, number]>([
  ['guest', 'WebViewPage', false, 1],
  ['guest', 'WebViewPage', true, 0],
  ['guest', 'LoginPage', false, 0],
  ['rider', 'LoginPage', false, 1],
  ['rider', 'WebViewPage', true, 1],
])('a %s back from %s, login needed %s: %d loads', async (who, above, needsLogin, loads) => {
  await (who === 'rider' ? store.save('token', 't') : store.delete('token'));
  jest.spyOn(routerHelper, 'stack').mockReturnValue(['RideRecordPage', above]);
  const load = jest.fn();
  const { rerender } = renderHook(() => useReload(load, { needsLogin }));

  // Sent after rendering, because the hook subscribes in an effect. With LoginPage on top it marks
  // the load as refusing guests, so the guest's third row ends at 0.
  eventBus.emit('stackChanged');
  for (mockIsOnTop of [false, true]) rerender({});
  // The login check answers asynchronously, so the count waits for it.
  await act(async () => void (await store.get('token')));
  expect(load).toHaveBeenCalledTimes(loads);
});
