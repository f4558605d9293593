import { useEffect } from 'react';

import { Observed, useObserved } from '@/utils/Observed';

import { VoiceHome } from './VoiceHome';

const shared = new Observed<{ home?: VoiceHome }>({});
let screens = 0;

function join(): void {
  screens++;
  if (shared.current().home?.isClosed === false) return;
  const home = new VoiceHome();
  shared.set({ home });
  void home.start();
}

function leave(): void {
  if (--screens > 0) return;
  shared.current().home?.close();
  shared.set({ home: undefined });
}

/**
 * There is one broadcast, however many screens show it: a new main frame may come before the old one
 * has gone. It ends with the last of them.
 */
export function useVoiceHome(): VoiceHome | undefined {
  useEffect(() => {
    join();
    return leave;
  }, []);
  return useObserved(shared).home;
}
