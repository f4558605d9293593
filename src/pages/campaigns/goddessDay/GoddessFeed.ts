import { getUserSkinForGirl, getUserSkinListForGirl, getUserSystemSkin } from '@/api/account';
import { answerOf, dataOr, rowsOf, successOf } from '@/api/answers';
import { checkUserIsBindV2 } from '@/api/invitations';
import { goodsAllShow, userOrderList } from '@/api/mall';
import type { MallOrder } from '@/api/mallRecords';
import { userPrizeTrueDetail } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { skinInUse } from '@/codes/skins/holding';
import { settingsOf } from '@/missions/groups';
import { JustDone } from '@/missions/JustDone';
import { loadGroupAlone, loadStatus } from '@/missions/loadGroup';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { loadFriends, loadInvitation } from '../kit/invitations/invitations';

import { BOX_GROUP, HELP, InvFlag, SKIN_GROUP, type GoddessState } from './goddessView';

/** Stores a load's answer, and says whether it is on view. What is undefined has failed, and changes nothing. */
type Put = (change: Partial<GoddessState>) => boolean;

/** The boxes' part of the mall, which takes its code as a text. */
const BOX_SECTION = { categoryFirst: '74' };

/** Those of paid orders. */
const ORDER_STATES = [11, 12, 13, 22, 23, 90];

export const getInviteFriendList = () => loadFriends(HELP.groupCode, HELP.missionId);

export const loadGoods = async (goodsId: Numeric) =>
  (await successOf(goodsAllShow({ ...BOX_SECTION, goodsId })))?.data ?? undefined;

async function getActivityRules(put: Put): Promise<void> {
  const activityRulesData = await loadGroupAlone(BOX_GROUP);
  const { goodsId } = settingsOf<{ goodsId: Numeric }>(activityRulesData);
  if (put({ activityRulesData }) && goodsId) put({ goodsInfo: await loadGoods(goodsId) });
}

/** What the orders have brought, as far as the server says it. */
async function loadPrizeDetailsForOrders(orders: MallOrder[]) {
  const details = await Promise.all(
    orders
      .flatMap(({ orderTrans }) => orderTrans?.transRelNo || [])
      .map(async (id) => [id, await dataOr(userPrizeTrueDetail({ userPrizeId: id }), undefined)]),
  );
  return Object.fromEntries(details.filter(([, detail]) => detail));
}

async function getUserSkinForGirlData(put: Put): Promise<void> {
  const owned = await rowsOf(getUserSkinForGirl());
  if (owned) put({ skinForGirlStatusData: owned, isSelectedSkinNow: skinInUse(owned) });
}

/** What the goddess-day screen shows. Its loads run at once; one that fails keeps what is held. */
export class GoddessFeed {
  readonly state = new Observed<GoddessState>({ inviteCode: '' });
  /** What friends are sent, as it was at the opening. */
  inviteFriendInfo?: Awaited<ReturnType<typeof loadInvitation>>;
  readonly justDone = new JustDone(() => this.init());
  /** Purchases are judged by the rights alone. */
  readonly purchases = new JustDone(() => this.init());
  private readonly loads = new Latest();

  open(): void {
    void loadInvitation(HELP.groupCode, HELP.missionId).then((info) => {
      this.inviteFriendInfo = info;
    });
    void answerOf(getUserSystemSkin());
    void this.init();
  }

  init = async (): Promise<void> => {
    if (!this.isOpen()) return;
    const isCurrent = this.loads.begin();
    const endLoad = this.justDone.beginLoad();
    const endRights = this.purchases.beginLoad();
    const put: Put = (change) => {
      const came = Object.entries(change).filter(([, value]) => value !== undefined);
      if (isCurrent()) this.state.set(Object.fromEntries(came));
      return isCurrent() && came.length > 0;
    };
    this.state.set({ isLoading: true });
    // What else the rider has just done is seen in the first three.
    const [skins, binding, boxes] = await Promise.all([
      loadStatus(SKIN_GROUP).then((skinStatusData) => put({ skinStatusData })),
      this.checkUserBindStatus(put),
      this.getUserOrderList(put),
      loadStatus(BOX_GROUP).then((status) => endRights(put({ purchaseQualificationData: status }))),
      getActivityRules(put),
      this.loadSkins(),
      getInviteFriendList().then((inviteFriendList) => put({ inviteFriendList })),
      getUserSkinForGirlData(put),
    ]);
    put({ isLoading: false });
    endLoad(skins && binding && boxes);
  };

  isOpen = (): boolean => this.loads.isOpen();

  close = (): void => this.loads.close();

  /** Once: the campaign's skins are the same for everybody. */
  private async loadSkins(): Promise<void> {
    if (this.state.current().skinListForGirlData) return;
    const skinListForGirlData = await rowsOf(getUserSkinListForGirl());
    if (skinListForGirlData && this.isOpen()) this.state.set({ skinListForGirlData });
  }

  private async getUserOrderList(put: Put): Promise<boolean> {
    const orderList = await rowsOf(userOrderList({ ...BOX_SECTION, orderStates: ORDER_STATES }));
    if (!put({ orderList }) || !orderList) return false;
    const details = await loadPrizeDetailsForOrders(orderList);
    return put({ prizeDetailsMap: { ...this.state.current().prizeDetailsMap, ...details } });
  }

  /** While a code may be entered, what the rider has typed stays. */
  private async checkUserBindStatus(put: Put): Promise<boolean> {
    const answer = await successOf(checkUserIsBindV2(HELP));
    if (!answer) return false;
    const userBindStatus = answer.data || {};
    const typed = this.state.current().inviteCode;
    const stays = !!typed && sameCode(userBindStatus.invFlag, InvFlag.mayEnter);
    return put({ userBindStatus, inviteCode: stays ? typed : (userBindStatus.shareCode ?? '') });
  }
}
