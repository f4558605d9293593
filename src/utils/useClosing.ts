import { useEffect, useState } from 'react';

/** A signal that aborts when the component goes. */
export function useClosing(): AbortSignal {
  const [controller] = useState(() => new AbortController());
  useEffect(() => () => controller.abort(), [controller]);
  return controller.signal;
}
