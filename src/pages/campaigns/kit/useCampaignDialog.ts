import { useState } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';
import { useScreenLife } from '@/app/useScreenLife';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Closing what tells of a change reloads the page. */
const RESULTS = ['litUp', 'reward', 'code'];

export interface CampaignDialogs<Dialog> {
  /** The open one. None while another screen covers the page: dialogs lie over the whole app. */
  shown?: Dialog;
  open: (dialog: Dialog) => void;
  close: () => void;
  /** Opens the dialog that the action gives, if any. While one action runs, others do nothing. */
  run: (action: () => Promise<Dialog | undefined | void>) => Promise<void>;
}

/** The one dialog of a campaign page. `reloading` names the kinds whose closing calls `reload`. */
export function useCampaignDialog<Dialog extends { kind: string }>(
  reload: () => unknown,
  reloading: readonly string[] = RESULTS,
): CampaignDialogs<Dialog> {
  const [dialog, setDialog] = useState<Dialog>();
  const isOnTop = useScreenFocus();
  const runAlone = useOneAtATime();
  const screen = useScreenLife();

  return {
    shown: isOnTop ? dialog : undefined,
    open: setDialog,

    close() {
      setDialog(undefined);
      if (dialog && reloading.includes(dialog.kind)) reload();
    },

    run: (action) =>
      runAlone(async () => {
        const next = await action();
        if (next && screen.isOpen()) setDialog(next);
      }),
  };
}
