import { useCallback, useEffect, useState } from 'react';

import { useLatest } from '@/utils/latest';

export type LoadState<T> =
  { state: 'loading' } | { state: 'failed' } | { state: 'there'; value: T };

/** What `Loaded` draws. */
export interface Loadable<T> {
  now: LoadState<T>;
  reload: () => unknown;
}

/** What a screen has loaded: `Loaded` draws it, and what stands in its place without an answer. */
export interface Load<T> extends Loadable<T> {
  /** Gives what it has brought on view. One that fails keeps what is there. */
  reload: () => Promise<T | undefined>;
  /** What is known better than the loads under way can tell. */
  overrule: (known: T) => void;
}

const LOADING = { state: 'loading' } as const;
const FAILED = { state: 'failed' } as const;

/**
 * Loads at once, and begins anew with each other `load`, which must keep its identity as long as it
 * asks the same. It gives nothing where it failed: that is not the same as an answer with nothing in it.
 * `tell` says why it failed, where the request layer leaves that to the screen.
 */
export function useLoad<T>(
  load: () => Promise<T | undefined>,
  tell?: (failure: unknown) => void,
): Load<T> {
  const [held, setHeld] = useState<{ asked: typeof load; now: LoadState<T> }>();
  const latest = useLatest();

  /** An answer to another question counts for nothing here. */
  const change = useCallback(
    (next: (before: LoadState<T>) => LoadState<T>) =>
      setHeld((was) => ({ asked: load, now: next(was?.asked === load ? was.now : LOADING) })),
    [load],
  );

  const ask = useCallback(() => {
    const isCurrent = latest.begin();
    const fail = (failure: unknown) => (isCurrent() ? void tell?.(failure) : undefined);
    return load()
      .catch(fail)
      .then((value) => {
        if (!isCurrent()) return undefined;
        change((before) => {
          if (value !== undefined) return { state: 'there', value };
          return before.state === 'there' ? before : FAILED;
        });
        return value;
      });
  }, [change, latest, load, tell]);

  const reload = useCallback(() => {
    change((before) => (before.state === 'there' ? before : LOADING));
    return ask();
  }, [ask, change]);

  const overrule = useCallback(
    (known: T) => {
      latest.cancel();
      change(() => ({ state: 'there', value: known }));
    },
    [change, latest],
  );

  useEffect(() => void ask(), [ask]);

  return { now: held?.asked === load ? held.now : LOADING, reload, overrule };
}
