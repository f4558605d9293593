import { useState } from 'react';

import type { Numeric } from '@/api/numeric';
import { useLatest } from '@/utils/latest';

import { tellFailure } from './answers';

/**
 * Sends changes to the server, one at a time for each subject. Neither `goOn` nor the toast of a
 * failure comes after the screen has closed.
 */
export function useChange() {
  const { isOpen } = useLatest();
  const [underWay] = useState(() => new Set<Numeric>());

  return async <Answer>(
    subject: Numeric,
    send: () => Promise<Answer>,
    goOn: (answer: Answer) => unknown,
  ): Promise<void> => {
    if (underWay.has(subject)) return;
    underWay.add(subject);
    try {
      const answer = await send();
      if (isOpen()) await goOn(answer);
    } catch (failure) {
      if (isOpen()) tellFailure(failure);
    } finally {
      underWay.delete(subject);
    }
  };
}
