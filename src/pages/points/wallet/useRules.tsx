import { useState } from 'react';

import { successOf } from '@/api/endpoint';
import { getMissionGroup } from '@/api/missions';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { useLatest } from '@/utils/latest';

/** `rulesOf` a group loads its rules and shows them on the `sheet`, unless the rider has left. */
export function useRules(inView: boolean) {
  const [rules, setRules] = useState<string>();
  const latest = useLatest();
  if (!inView && rules !== undefined) setRules(undefined);

  const rulesOf = (groupCode: number) => async () => {
    const counts = latest.begin();
    const answer = await successOf(getMissionGroup({ groupCode }));
    if (answer && counts()) setRules(answer.data?.groupRoleDesc ?? '');
  };

  const sheet = (
    <RulesHtmlModal
      shareVisible={rules !== undefined}
      closeShare={() => setRules(undefined)}
      text={rules}
    />
  );
  return { rulesOf, sheet };
}
