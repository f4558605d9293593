import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import type { MappedLine } from './MappedLine';

/** A session that ends with the screen, and its state. `make` is asked once. */
export function useMappedLine<Session extends MappedLine>(make: () => Session) {
  const session = useCloseable(make);
  return [session, useObserved(session)] as const;
}
