import { useCallback, useEffect, useState } from 'react';

import { useLatest } from '@/utils/latest';

import { tellFailure } from './answers';

/**
 * What `ask` gave last, and the way to ask again. It asks at once and whenever `ask` is another one.
 * A failure is told, and what was there stays. `onAnswer` must keep its identity, too.
 */
export function useAnswer<T>(
  ask: () => Promise<T | undefined>,
  onAnswer?: (answer: T) => void,
): [T | undefined, () => Promise<T | undefined>] {
  const [value, setValue] = useState<T>();
  const latest = useLatest();

  const reload = useCallback(() => {
    const counts = latest.begin();
    const take = (answer: T | undefined) => {
      if (!counts() || answer === undefined) return undefined;
      setValue(answer);
      onAnswer?.(answer);
      return answer;
    };
    return ask().then(take, (failure: unknown) => void (counts() && tellFailure(failure)));
  }, [ask, latest, onAnswer]);

  useEffect(() => void reload(), [reload]);
  return [value, reload];
}
