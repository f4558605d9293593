import { useState } from 'react';

import { wasRefused } from '@/api/answers';
import type { Numeric } from '@/api/numeric';
import { useScreenLife } from '@/app/useScreenLife';

import { tellFailure } from './answers';

interface Ends<Answer> {
  goOn: (answer: Answer) => unknown;
  /** The server may have done it all the same. The button is free once this has ended. */
  whenUnknown?: () => unknown;
}

/**
 * Sends changes to the server, one at a time for each subject. Neither its ends nor the toast of a
 * failure come after the screen has closed.
 */
export function useChange() {
  const screen = useScreenLife();
  const [underWay] = useState(() => new Set<Numeric>());

  return async <Answer>(
    subject: Numeric,
    send: () => Promise<Answer>,
    { goOn, whenUnknown }: Ends<Answer>,
  ): Promise<void> => {
    if (underWay.has(subject)) return;
    underWay.add(subject);
    try {
      await goOn(await screen.whileOpen(send()));
    } catch (failure) {
      tellFailure(failure);
      if (!wasRefused(failure)) await whenUnknown?.();
    } finally {
      underWay.delete(subject);
    }
  };
}
