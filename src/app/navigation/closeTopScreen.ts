import { msSince } from '@/utils/msSince';

import type { Navigation } from './routerHelper';

const IN_A_ROW_MS = 1000;

/**
 * What the back key does wherever no screen wants it: it closes the top one. On the last one a press
 * only warns; the press that follows it at once is left to the phone, which closes the app.
 */
export function closeTopScreen(
  { canGoBack, goBack }: Pick<Navigation, 'canGoBack' | 'goBack'>,
  warn: () => void,
): () => boolean {
  let warnedAt = -Infinity;
  return () => {
    if (canGoBack()) {
      goBack();
      return true;
    }
    if (msSince(warnedAt) <= IN_A_ROW_MS) return false;
    warnedAt = Date.now();
    warn();
    return true;
  };
}
