import { useCallback, useEffect, useState } from 'react';

import { queryPlan } from '@/api/driverless';
import type { Numeric } from '@/api/numeric';
import { useLatest } from '@/utils/latest';

import { answerOrTell } from '../shared/answerOrTell';

import { noSchedule, withAnswer, withDay } from './schedule';

/** The days and departures of a line, with the rider's choice. */
export function useSchedule(lineUuid?: string) {
  const [schedule, setSchedule] = useState(noSchedule);
  const loads = useLatest();
  const refreshPlan = useCallback(() => {
    if (!lineUuid) return;
    void answerOrTell(queryPlan({ lineUuid }), loads.begin()).then((answer) => {
      if (answer) setSchedule((current) => withAnswer(current, answer.data));
    });
  }, [lineUuid, loads]);
  useEffect(refreshPlan, [refreshPlan]);

  return {
    schedule,
    refreshPlan,
    selectDate(dateStr: string): void {
      setSchedule((current) => withDay(current, dateStr));
      refreshPlan();
    },
    selectTime: (planId: Numeric) => setSchedule((current) => ({ ...current, planId })),
  };
}
