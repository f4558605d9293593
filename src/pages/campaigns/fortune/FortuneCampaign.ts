import { changeOf, rowsOf } from '@/api/answers';
import type { UserMissionStatus } from '@/api/missionRecords';
import { getUserCashGp, userGpDoMission } from '@/api/missions';
import type { Numeric } from '@/api/numeric';
import { isUserLogin } from '@/app/session';
import { toastUtil } from '@/components/overlay/toast';
import { mayAct } from '@/missions/activityWindow';
import { RunStatus } from '@/missions/codes';
import { JustDone } from '@/missions/JustDone';
import { loadGroupAlone, loadStatus } from '@/missions/loadGroup';
import { takeOnce } from '@/missions/takePrize';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { knownStatusOf } from '../kit/groupView';
import { codeOfCopy, ifAnswered } from '../kit/prizeActions';

import { getActivityStatus, tasksOf, type FortuneState } from './fortuneView';
import { CARD_ACCOUNT, EXCHANGE, GROUP, SHARE } from './missionKeys';

/** One after the other. A failed one keeps what is held. */
const steps: (() => Promise<Partial<FortuneState> | undefined>)[] = [
  () => rowsOf(getUserCashGp(CARD_ACCOUNT)).then((cards) => cards && { fuCardList: cards }),
  () => loadStatus(GROUP.cards).then((status) => status && { fuCardStatusData: status }),
  () => loadStatus(GROUP.tasks).then((status) => status && { collectFuCardStatusData: status }),
  () => loadStatus(GROUP.ranking).then((status) => status && { rankingData: status }),
];

/** What the New-Year screen shows, and what it reports. No action waits for the load that follows it. */
export class FortuneCampaign {
  readonly state = new Observed<FortuneState>({ isLoading: true });
  readonly justDone = new JustDone(() => void this.init());
  private readonly loads = new Latest();
  /** The cards on view when an exchange ended without an answer: it may have cost some of them. */
  private cardsInDoubt?: FortuneState['fuCardList'];

  init = async (): Promise<void> => {
    const isCurrent = this.loads.begin();
    const endLoad = this.justDone.beginLoad();
    this.state.set({ isLoading: true });
    const [isAllNew] = await Promise.all([this.loadSteps(isCurrent), this.loadRules()]);
    endLoad(isAllNew && isCurrent());
    if (isCurrent()) this.state.set({ isLoading: false });
  };

  close = (): void => this.loads.close();

  /** Outside of the campaign's days the rider is told so. */
  isInWindow = (): boolean => mayAct(getActivityStatus(this.state.current()));

  handleDailySign = async (): Promise<void> => {
    const missionId = tasksOf(this.state.current()).signInId;
    if (!this.isInWindow() || !missionId) return;
    if (!(await this.report({ missionGroupCode: GROUP.tasks, missionId }))) return;
    toastUtil.success('签到成功');
    void this.init();
  };

  async handleSynthesize(missionId: Numeric | undefined) {
    if (!this.isInWindow() || !missionId) return undefined;
    if (!(await this.report({ missionGroupCode: GROUP.cards, missionId }))) return undefined;
    void this.init();
    return { kind: 'synthesised' } as const;
  }

  /** After a lost answer the rider sees what has counted before another set goes. */
  handleExchangeLottery = async (): Promise<void> => {
    if (this.state.current().fuCardList === this.cardsInDoubt) return void this.init();
    const { state } = await changeOf(userGpDoMission(EXCHANGE));
    if (!this.loads.isOpen()) return;
    if (state === 'made') toastUtil.success('兑换成功');
    else if (state === 'unclear') this.cardsInDoubt = this.state.current().fuCardList;
    else return;
    void this.init();
  };

  doShareComplete = async (): Promise<void> => {
    if (await this.report(SHARE)) void this.init();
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
    void this.init();
    return undefined;
  }

  /** Once: the campaign's days are judged by the server's time at the opening. */
  private async loadRules(): Promise<void> {
    if (this.state.current().activityRulesData) return;
    const activityRulesData = await loadGroupAlone(GROUP.ranking);
    if (activityRulesData && this.loads.isOpen()) this.state.set({ activityRulesData });
  }

  /** Says whether all that is shown is new. A guest's every call would open the login page again. */
  private async loadSteps(isCurrent: () => boolean): Promise<boolean> {
    let isAllNew = true;
    for (const step of steps) {
      if (!(await isUserLogin()) || !isCurrent()) return false;
      const change = await step();
      if (!change) isAllNew = false;
      else if (isCurrent()) this.state.set(change);
    }
    return isAllNew;
  }

  private async report(mission: Parameters<typeof userGpDoMission>[0]): Promise<boolean> {
    const send = () => userGpDoMission(mission);
    return !!(await this.justDone.once(`report ${mission.missionId}`, send)) && this.loads.isOpen();
  }
}
