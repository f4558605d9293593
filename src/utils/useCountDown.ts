import { useEffect, useRef, useState } from 'react';

import { countDown } from './countDown';

const SECOND_MS = 1000;

/** When the last countdown of each id was started. */
const started = new Map<string, number>();

/** By the clock, since phones halt timers in the background. */
const secondsLeft = (since: number, count: number) =>
  count - Math.round((Date.now() - since) / SECOND_MS);

/** Goes on with the countdown of the same id that another button has running. */
function resume(id: string, count: number): number | undefined {
  const since = started.get(id);
  return since !== undefined && secondsLeft(since, count) > 0 ? since : undefined;
}

/** `left`: the seconds to go, 0 once they are over, nothing before the first start. */
export function useCountDown(id: string, count: number, end?: () => void) {
  const [since, setSince] = useState(() => resume(id, count));
  const [left, setLeft] = useState(() => since && secondsLeft(since, count));
  const newestEnd = useRef(end);
  useEffect(() => {
    newestEnd.current = end;
  });

  useEffect(() => {
    if (since === undefined) return;
    const tick = (rest: number) => {
      setLeft(rest);
      if (rest > 0) return;
      setSince(undefined);
      newestEnd.current?.();
    };
    return countDown(() => secondsLeft(since, count), tick);
  }, [since, count]);

  // A button that goes takes all countdowns with it: what opens next begins anew.
  useEffect(() => () => started.clear(), []);

  return {
    left,

    startCountDown(): void {
      started.set(id, Date.now());
      if (since !== undefined) return;
      setSince(Date.now());
      setLeft(count);
    },

    cancelCountDown(): void {
      if (since === undefined) return;
      setSince(undefined);
      setLeft(0);
    },
  };
}
