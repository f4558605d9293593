import { useEffect, useState } from 'react';

/** What the server has done since `data` was loaded: the page still offers it, but sends it no more. */
export function useJustDone<Key>(data: unknown): Set<Key> {
  const [done] = useState(() => new Set<Key>());
  useEffect(() => done.clear(), [done, data]);
  return done;
}
