import { useState } from 'react';

import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { useLatest } from '@/utils/latest';

/** `show` loads rules, as HTML, and opens them on the `sheet`, unless the rider has left meanwhile. */
export function useRulesSheet(inView: boolean) {
  const [rules, setRules] = useState<string>();
  const latest = useLatest();
  if (!inView && rules !== undefined) setRules(undefined);

  const show = async (load: () => Promise<string | undefined>) => {
    const isCurrent = latest.begin();
    const loaded = await load();
    if (isCurrent()) setRules(loaded);
  };

  const sheet = (
    <RulesHtmlModal
      shareVisible={rules !== undefined}
      closeShare={() => setRules(undefined)}
      text={rules}
    />
  );
  return { show, sheet };
}
