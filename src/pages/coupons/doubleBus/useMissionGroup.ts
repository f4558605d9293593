/*
 * Loads one mission group into state and reports the start and end of each load to a JustDone,
 * which holds the same reload function that callers get as loadMissions. Until a load succeeds,
 * group and status are empty objects.
 */
import { useState } from 'react';

import { JustDone } from '@/missions/JustDone';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';
import { useLatest } from '@/utils/latest';

const GROUP = 34;

/** The pass's missions, and what the rider has taken of them since they were loaded. */
export function useMissionGroup() {
  const [shown, setShown] = useState<GroupWithStatus>({ group: {}, status: {} });
  const loads = useLatest();
  const [{ justDone, load }] = useState(() => {
    const done = new JustDone(reload);
    function reload(): void {
      const counts = loads.begin();
      const endLoad = done.beginLoad();
      void loadGroup(GROUP).then((loaded) => {
        if (loaded && counts()) setShown(loaded);
        // Reached for a failed or overtaken load too, with false; the missions on show then stay.
        endLoad(!!loaded && counts());
      });
    }
    return { justDone: done, load: reload };
  });
  return { ...shown, justDone, loadMissions: load };
}
