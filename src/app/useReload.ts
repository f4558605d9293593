import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { routerHelper } from './navigation/routerHelper';
import { isUserLogin } from './session';
import { useEvent } from './useEvent';
import { useReturn } from './useReturn';
import { useScreenLife } from './useScreenLife';

interface Options {
  /** The server refuses every guest, so none is asked for even once. */
  needsLogin?: boolean;
}

/**
 * Whether a screen may load again by itself. A refused call lays the login page over it: asking
 * again would give a rider who declines no way out.
 */
export function useMayReload({ needsLogin = false }: Options = {}): () => Promise<boolean> {
  const { name } = useRoute();
  const { isOnTop } = useScreenLife();
  const refusesGuests = useRef(needsLogin);
  useEvent('stackChanged', () => {
    const [below, top] = routerHelper.stack().slice(-2);
    if (below === name && top === 'LoginPage') refusesGuests.current = true;
  });
  return async () => (!refusesGuests.current || (await isUserLogin())) && isOnTop();
}

/** Runs `load` whenever the rider comes back, if it may. Returns the same for other occasions. */
export function useReload(load: () => unknown, options?: Options): () => void {
  const mayReload = useMayReload(options);
  const reload = () => void mayReload().then((may) => may && load());
  useReturn(reload);
  return reload;
}
