import { codeFeed } from '@/codes/codeFeed';

import type { DrawCode, PartnerCode } from './Partner';

interface Calls {
  load: () => Promise<PartnerCode>;
  failed: (failure: unknown) => void;
}

/** The codes of a partner city, which come one at a time. */
export function partnerFeed({ load, failed }: Calls, draw: DrawCode) {
  const codes = codeFeed({
    load: async () => [await load()],
    show: (code) => draw({ code, hasAnswer: !!code }),
    failed(failure) {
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
