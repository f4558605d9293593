import { useEffect } from 'react';

import { successOf } from '@/api/endpoint';
import type { Mission } from '@/api/missionRecords';
import { getUserGpDoMission } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useTopCheck } from '@/app/useScreenFocus';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { pause } from '@/utils/pause';

import { nextStep, openQuestionnaire, type Standing } from './questionnaire';

const LEAVE_AFTER_MS = 200;
const OPEN_AFTER_MS = 500;

async function start({ missionGroupCode, missionId }: Mission): Promise<boolean> {
  const isStarted = !!(await successOf(getUserGpDoMission({ missionGroupCode, missionId })));
  if (isStarted) await pause(OPEN_AFTER_MS);
  return isStarted;
}

/** Takes the step that follows each load. It never closes a screen that has come over the page. */
export function useNextStep(standing: Standing | undefined): void {
  const isOnTop = useTopCheck();
  const ask = useScreenDialog();

  useEffect(() => {
    const step = standing && isOnTop() ? nextStep(standing) : undefined;
    const leave = () => {
      if (isOnTop()) routerHelper.goBack();
    };
    if (step?.does === 'leave') {
      toastUtil.message('暂无问卷活动');
      void pause(LEAVE_AFTER_MS).then(leave);
    } else if (step?.does === 'start') {
      void withProgress('', start(step.mission)).then((isStarted) => {
        if (!isStarted) leave();
        else if (isOnTop()) openQuestionnaire(step.mission);
      });
    } else if (step) {
      const goOn = () => openQuestionnaire(step.mission);
      ask({
        title: '提示',
        content: '确认操作？',
        dismissible: true,
        buttons: [
          { text: '回到首页', onPress: leave },
          { text: '查看问卷', primary: true, onPress: goOn },
        ],
      });
    }
  }, [standing, isOnTop, ask]);
}
