import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { routerHelper } from './navigation/routerHelper';
import { isUserLogin } from './session';
import { useEvent } from './useEvent';
import { useOnView } from './useOnView';
import { useReturn } from './useReturn';

/**
 * Whether a screen that opens without a login may load again by itself. A refused call lays the
 * login page over it: asking again would give a rider who declines no way out.
 */
export function useMayReload(): () => Promise<boolean> {
  const { name } = useRoute();
  const isOnView = useOnView();
  const wasRefused = useRef(false);
  useEvent('stackChanged', () => {
    const [below, top] = routerHelper.stack().slice(-2);
    if (below === name && top === 'LoginPage') wasRefused.current = true;
  });
  return async () => (!wasRefused.current || (await isUserLogin())) && isOnView();
}

/** Runs `load` whenever the rider comes back, if it may. Returns the same for other occasions. */
export function useReload(load: () => unknown): () => void {
  const mayReload = useMayReload();
  const reload = () => void mayReload().then((may) => may && load());
  useReturn(reload);
  return reload;
}
