/*
 * Loads a line's plan and merges each answer into the schedule held in state. Choosing a day takes
 * effect at once from the days already held and then reloads for fresh seat counts; choosing a
 * time only changes the state.
 */
import { useCallback, useState } from 'react';

import { queryPlan } from '@/api/driverless';
import type { Numeric } from '@/api/numeric';
import { useLoad } from '@/components/loaded/useLoad';
import { useLatest } from '@/utils/latest';

import { answerOrTell } from '../shared/answerOrTell';

import { noSchedule, withAnswer, withDay } from './schedule';

/** The days and departures of a line, with the rider's choice. `plan` says whether they have come. */
export function useSchedule(lineUuid?: string) {
  const [schedule, setSchedule] = useState(noSchedule);
  const loads = useLatest();
  const load = useCallback(async () => {
    if (!lineUuid) return true;
    const answer = await answerOrTell(queryPlan({ lineUuid }), loads.begin());
    // Merges into the state of this moment, so a choice made while the query ran is not
    // overwritten by an older one.
    if (answer) setSchedule((current) => withAnswer(current, answer.data));
    return answer && true;
  }, [lineUuid, loads]);
  const plan = useLoad(load);

  return {
    schedule,
    plan,
    selectDate(dateStr: string): void {
      setSchedule((current) => withDay(current, dateStr));
      void plan.reload();
    },
    selectTime: (planId: Numeric) => setSchedule((current) => ({ ...current, planId })),
  };
}
