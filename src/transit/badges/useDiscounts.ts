import { useEffect, useState } from 'react';

import type { Numeric } from '@/api/numeric';
import { store } from '@/app/store';

/** Tells whether changing to a line costs less, by the line's number. */
export function useDiscounts(): (lineNum?: Numeric | null) => boolean {
  const [numbers, setNumbers] = useState<string[]>([]);
  useEffect(() => {
    void store
      .get('discountsLine')
      .then((lines) => setNumbers((lines ?? []).map(({ lineName }) => String(lineName))));
  }, []);
  return (lineNum) => lineNum != null && numbers.includes(String(lineNum));
}
