/*
 * Loads the charging rules and shows them in a dialog that the caller renders and opens. The
 * loaded text is held by the hook, not by the dialog, so closing the dialog does not discard it.
 */
import { useState } from 'react';

import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';

import { needed, tellFailure } from '../server/answers';
import { getDZBillingRulesApi } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';

import { DialogText } from './TextDialog';
import { TitledModal } from './TitledModal';

/**
 * Works without a session, too: an undefined id simply yields no pair in the request.
 */
const loadRules = async () =>
  String(needed(await getDZBillingRulesApi({ userid: await riderIdIfAny() })));

/** How a trip is charged: the dialog, and the way to open it. */
export function useBillingRules() {
  const rules = useLoad(loadRules, tellFailure);
  const [isOpen, setOpen] = useState(false);
  return {
    open: () => setOpen(true),
    dialog: isOpen && (
      <TitledModal title="计费规则" onClose={() => setOpen(false)}>
        <Loaded of={rules} small>
          {(text) => <DialogText text={text} />}
        </Loaded>
      </TitledModal>
    ),
  };
}
