import { useEffect, useState } from 'react';

import { useObserved } from '@/utils/Observed';

import type { LineSession } from './LineSession';

/** A session that ends with the screen, and its state. `make` is asked once. */
export function useLineSession<Session extends LineSession>(make: () => Session) {
  const [session] = useState(make);
  useEffect(() => () => session.close(), [session]);
  return [session, useObserved(session)] as const;
}
