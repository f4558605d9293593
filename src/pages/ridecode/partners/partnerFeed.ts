/*
 * Fits `codeFeed` to partner codes: an answer with neither `hex` nor `png` becomes an empty list,
 * and each code or failure is drawn as a partial change of the view.
 */
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';

import type { DrawCode, PartnerCode } from './Partner';

interface Calls {
  load: () => Promise<PartnerCode>;
  failed: (failure: unknown) => void;
}

/** The codes of a partner city, which come one at a time. */
export function partnerFeed({ load, failed }: Calls, screen: CodeScreen, draw: DrawCode) {
  const codes = codeFeed({
    async load() {
      const code = await load();
      return code.hex || code.png ? [code] : [];
    },
    show: (code) => draw({ code, hasAnswer: true }),
    loaded: ([code]) => code && screen.clear(),
    failed(failure) {
      // Leaves `code` out, so the last one stays on view.
      draw({ hasAnswer: true });
      failed(failure);
    },
  });

  function refresh(): void {
    draw({ hasAnswer: false });
    codes.load();
  }

  return { ...codes, refresh };
}
