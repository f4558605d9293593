import { useEffect, useRef } from 'react';

import { eventBus } from './eventBus';
import type { AppEvents } from './events';

/** Calls the newest `listener` on the event for as long as the component is mounted. */
export function useEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): void {
  const newest = useRef(listener);
  useEffect(() => {
    newest.current = listener;
  });
  useEffect(() => {
    const subscription = eventBus.addListener(name, (payload) => newest.current(payload));
    return () => subscription.remove();
  }, [name]);
}
