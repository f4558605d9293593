import { isUserLogin } from './session';
import { useReturn } from './useReturn';

/**
 * `useReturn` for a load that needs the login. Without one it would open the login again that the
 * rider has just come back from. For a load that strangers may get too, see `useReload`.
 */
export function useRiderReturn(load: () => void): void {
  useReturn(() => void isUserLogin().then((isLoggedIn) => isLoggedIn && load()));
}
