import { successOf } from '@/api/endpoint';
import type { UserMissionStatus } from '@/api/missionRecords';
import { getMissionGroup, getUserCashGp, userGpDoMission } from '@/api/missions';
import type { Numeric } from '@/api/numeric';
import { isUserLogin } from '@/app/session';
import { toastUtil } from '@/components/overlay/toast';
import { RunStatus } from '@/missions/codes';
import { JustDone } from '@/missions/JustDone';
import { loadStatus } from '@/missions/loadGroup';
import { takeOnce } from '@/missions/takePrize';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { mayAct } from '../kit/activityWindow';
import { knownStatusOf } from '../kit/groupView';
import { ifAnswered } from '../kit/pickUpRules';
import { codeOfCopy } from '../kit/prizeActions';

import { getActivityStatus, tasksOf, type FortuneState } from './fortuneView';
import { CARD_ACCOUNT, EXCHANGE, GROUP, SHARE } from './missionKeys';

async function loadCards() {
  const answer = await successOf(getUserCashGp(CARD_ACCOUNT));
  return answer && (answer.data || []);
}

/** One after the other. A failed one keeps what is held; only the ranking is emptied. */
const steps: (() => Promise<Partial<FortuneState> | undefined>)[] = [
  () => loadCards().then((cards) => cards && { fuCardList: cards }),
  () => loadStatus(GROUP.cards).then((status) => status && { fuCardStatusData: status }),
  () => loadStatus(GROUP.tasks).then((status) => status && { collectFuCardStatusData: status }),
  async () => ({ rankingData: await loadStatus(GROUP.ranking) }),
];

/** What the New-Year screen shows, and what it reports. */
export class FortuneCampaign {
  readonly state = new Observed<FortuneState>({ fuCardList: [] });
  readonly justDone = new JustDone(() => this.init());
  private readonly loads = new Latest();

  async getActivityRules(): Promise<void> {
    const answer = await successOf(getMissionGroup({ groupCode: GROUP.ranking }));
    if (this.loads.isOpen()) this.state.set({ activityRulesData: answer?.data || undefined });
  }

  init = async (): Promise<void> => {
    const endLoad = this.justDone.beginLoad();
    endLoad(await this.loadSteps());
  };

  close = (): void => this.loads.close();

  /** Outside of the campaign's days the rider is told so. */
  isInWindow = (): boolean => mayAct(getActivityStatus(this.state.current()));

  handleDailySign = async (): Promise<void> => {
    const missionId = tasksOf(this.state.current()).signInId;
    if (!this.isInWindow() || !missionId) return;
    if (!(await this.report({ missionGroupCode: GROUP.tasks, missionId }))) return;
    toastUtil.success('签到成功');
    await this.init();
  };

  async handleSynthesize(missionId: Numeric | undefined) {
    if (!this.isInWindow() || !missionId) return undefined;
    if (!(await this.report({ missionGroupCode: GROUP.cards, missionId }))) return undefined;
    void this.init();
    return { kind: 'synthesised' } as const;
  }

  handleExchangeLottery = async (): Promise<void> => {
    if (!(await this.report(EXCHANGE))) return;
    toastUtil.success('兑换成功');
    await this.init();
  };

  doShareComplete = async (): Promise<void> => {
    if (await this.report(SHARE)) await this.init();
  };

  /** The ranking's prize: takes it, or gives the dialog of its code. */
  async userTakePrize(entry: UserMissionStatus, closeDialog: () => void) {
    const state = knownStatusOf(entry);
    if (state === RunStatus.toPickUp) {
      const dialog = await ifAnswered(codeOfCopy(entry.prizeVoList?.[0]));
      if (dialog) void this.init();
      return dialog;
    }
    if (state !== RunStatus.toTake) return undefined;
    const taken = await takeOnce(this.justDone, entry);
    closeDialog();
    if (!taken || !this.loads.isOpen()) return undefined;
    toastUtil.success('领取成功');
    await this.init();
    return undefined;
  }

  /** Says whether all that is shown is new. A guest's every call would open the login page again. */
  private async loadSteps(): Promise<boolean> {
    const counts = this.loads.begin();
    let isAllNew = true;
    for (const step of steps) {
      if (!(await isUserLogin()) || !counts()) return false;
      const change = await step();
      if (!change) isAllNew = false;
      else if (counts()) this.state.set(change);
    }
    return isAllNew && counts();
  }

  private async report(mission: Parameters<typeof userGpDoMission>[0]): Promise<boolean> {
    const send = () => userGpDoMission(mission);
    return !!(await this.justDone.once(`report ${mission.missionId}`, send)) && this.loads.isOpen();
  }
}
