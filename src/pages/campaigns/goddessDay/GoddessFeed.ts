import { getUserSkinForGirl, getUserSkinListForGirl, getUserSystemSkin } from '@/api/account';
import { answerOf, dataOr } from '@/api/endpoint';
import { checkUserIsBindV2 } from '@/api/invitations';
import { goodsAllShow, userOrderList } from '@/api/mall';
import type { MallOrder } from '@/api/mallRecords';
import { getMissionGroup, userPrizeTrueDetail } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { skinInUse } from '@/codes/skins/holding';
import { settingsOf } from '@/missions/groups';
import { JustDone } from '@/missions/JustDone';
import { loadStatus } from '@/missions/loadGroup';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { loadFriends, loadInvitation } from '../kit/invitations/invitations';

import { InvFlag, type GoddessState } from './goddessView';
import { BOX_GROUP, BOX_SECTION, HELP, SKIN_GROUP } from './missionKeys';

/** Stores a load's answer, and says whether it still counted. */
type Put = (change: Partial<GoddessState>) => boolean;

/** Those of paid orders. */
const ORDER_STATES = [11, 12, 13, 22, 23, 90];

export const getInviteFriendList = () => loadFriends(HELP.groupCode, HELP.missionId);

export const loadGoods = (goodsId: Numeric) =>
  dataOr(goodsAllShow({ ...BOX_SECTION, goodsId }), undefined);

async function getActivityRules(put: Put): Promise<void> {
  const activityRulesData = await dataOr(getMissionGroup({ groupCode: BOX_GROUP }), undefined);
  const { goodsId } = settingsOf<{ goodsId: Numeric }>(activityRulesData);
  if (put({ activityRulesData }) && goodsId) put({ goodsInfo: await loadGoods(goodsId) });
}

async function loadPrizeDetailsForOrders(orders: MallOrder[]) {
  const details = orders
    .flatMap(({ orderTrans }) => orderTrans?.transRelNo || [])
    .map(
      async (id) =>
        [id, await dataOr(userPrizeTrueDetail({ userPrizeId: id }), undefined)] as const,
    );
  return Object.fromEntries(await Promise.all(details));
}

async function getUserOrderList(put: Put): Promise<void> {
  const orderList = await dataOr(userOrderList({ ...BOX_SECTION, orderStates: ORDER_STATES }), []);
  if (put({ orderList })) put({ prizeDetailsMap: await loadPrizeDetailsForOrders(orderList) });
}

async function getUserSkinForGirlData(put: Put): Promise<void> {
  const owned = await dataOr(getUserSkinForGirl(), []);
  put({ skinForGirlStatusData: owned, isSelectedSkinNow: skinInUse(owned) });
}

/** What the goddess-day screen shows. Its loads run at once; one that fails empties its own part. */
export class GoddessFeed {
  readonly state = new Observed<GoddessState>({ inviteCode: '' });
  /** What friends are sent, as it was at the opening. */
  inviteFriendInfo?: Awaited<ReturnType<typeof loadInvitation>>;
  readonly justDone = new JustDone(() => this.init());
  private readonly loads = new Latest();

  open(): void {
    void loadInvitation(HELP.groupCode, HELP.missionId).then((info) => {
      this.inviteFriendInfo = info;
    });
    void answerOf(getUserSystemSkin());
    void dataOr(getUserSkinListForGirl(), []).then((skins) => {
      if (this.isOpen()) this.state.set({ skinListForGirlData: skins });
    });
    void this.init();
  }

  init = async (): Promise<void> => {
    if (!this.isOpen()) return;
    const counts = this.loads.begin();
    const endLoad = this.justDone.beginLoad();
    const put: Put = (change) => {
      if (counts()) this.state.set(change);
      return counts();
    };
    await Promise.all([
      getActivityRules(put),
      loadStatus(SKIN_GROUP).then((skinStatusData) => put({ skinStatusData })),
      loadStatus(BOX_GROUP).then((purchaseQualificationData) => put({ purchaseQualificationData })),
      getInviteFriendList().then((inviteFriendList) => put({ inviteFriendList })),
      this.checkUserBindStatus(put),
      getUserOrderList(put),
      getUserSkinForGirlData(put),
    ]);
    endLoad(counts());
  };

  isOpen = (): boolean => this.loads.isOpen();

  close = (): void => this.loads.close();

  /** While a code may be entered, what the rider has typed stays. */
  private async checkUserBindStatus(put: Put): Promise<void> {
    const userBindStatus = await dataOr(checkUserIsBindV2(HELP), undefined);
    const typed = this.state.current().inviteCode;
    const stays =
      !userBindStatus || (!!typed && sameCode(userBindStatus.invFlag, InvFlag.mayEnter));
    put({ userBindStatus, inviteCode: stays ? typed : (userBindStatus.shareCode ?? '') });
  }
}
