import { useState } from 'react';

import { getDZBillingRulesApi } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';
import { useAnswer } from '../server/useAnswer';

import { TextDialog } from './TextDialog';

async function loadRules(): Promise<string> {
  const { data } = await getDZBillingRulesApi({ userid: await riderIdIfAny() });
  return typeof data === 'string' ? data : '';
}

/** How a trip is charged: the dialog, and the way to open it. */
export function useBillingRules() {
  const [text] = useAnswer(loadRules);
  const [isOpen, setOpen] = useState(false);
  return {
    open: () => setOpen(true),
    dialog: isOpen && <TextDialog title="计费规则" text={text} onClose={() => setOpen(false)} />,
  };
}
