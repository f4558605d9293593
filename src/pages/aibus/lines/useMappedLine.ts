import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import type { LineSession } from './LineSession';

/** A session that ends with the screen, and its state. `make` is asked once. */
export function useLineSession<Session extends LineSession>(make: () => Session) {
  const session = useCloseable(make);
  return [session, useObserved(session)] as const;
}
