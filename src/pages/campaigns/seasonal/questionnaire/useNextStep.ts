/*
 * Carries out what `nextStep` decides after each load: leave with a toast, start the questionnaire
 * and open it, or remind the rider of a started one. Steps are skipped while another screen lies
 * on top.
 */
import { useEffect } from 'react';

import { successOf } from '@/api/answers';
import type { Mission } from '@/api/missionRecords';
import { getUserGpDoMission } from '@/api/missions';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { pause } from '@/utils/pause';

import { nextStep, openQuestionnaire, type Participation } from './questionnaire';

const LEAVE_AFTER_MS = 200;
const OPEN_AFTER_MS = 500;

async function start({ missionGroupCode, missionId }: Mission): Promise<boolean> {
  const isStarted = !!(await successOf(getUserGpDoMission({ missionGroupCode, missionId })));
  // Part of the promise that the progress display waits for, so the display covers the pause too.
  // A failed report skips it and sends the rider back.
  if (isStarted) await pause(OPEN_AFTER_MS);
  return isStarted;
}

/** Takes the step that follows each load. It never closes a screen that has come over the page. */
export function useNextStep(screen: ScreenLife, participation: Participation | undefined): void {
  useEffect(() => {
    // Judged when the effect runs, not when the load began.
    const step = participation && screen.isOnTop() ? nextStep(participation) : undefined;
    if (step?.does === 'leave') {
      toastUtil.message('暂无问卷活动');
      void screen.wait(LEAVE_AFTER_MS).then(screen.goBack);
    } else if (step?.does === 'start') {
      void screen.withProgress('', start(step.mission)).then((isStarted) => {
        if (isStarted) screen.leave(() => openQuestionnaire(step.mission));
        else screen.goBack();
      });
    } else if (step) {
      // Only 'remind' is left here.
      const goOn = () => openQuestionnaire(step.mission);
      const dialog = screen.ask({
        title: '提示',
        content: '确认操作？',
        dismissible: true,
        buttons: [
          { text: '回到首页', onPress: screen.goBack },
          { text: '查看问卷', primary: true, onPress: goOn },
        ],
      });
      // Closes the reminder when new data arrives or the page goes, so that two never pile up.
      return () => dialog.close();
    }
    return undefined;
  }, [participation, screen]);
}
