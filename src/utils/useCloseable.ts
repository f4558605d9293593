// A closed object stays closed. Live reload therefore begins an edited screen anew: @refresh reset
import { useEffect, useState } from 'react';

/** Made once, and closed when the component goes. */
export function useCloseable<T extends { close: () => void }>(make: () => T): T {
  const [made] = useState(make);
  useEffect(() => () => made.close(), [made]);
  return made;
}
