/*
 * Defines the state that the campaign's panels share and the pure rules for reading it.
 * skinTasksOf, rightsOf and getOrderGoodsInfo turn server records into what the panels draw, while
 * nextPurchase picks the right to spend and yields the BoxPurchase that BoxPayment orders with.
 * Nothing here changes the state or calls the server. Codes may arrive as numbers or texts, so
 * they pass through knownStatusOf or sameCode before they are judged.
 */
import type { Binding, InvitedFriend } from '@/api/invitations';
import type { MallGoodsDetail, MallOrder } from '@/api/mallRecords';
import type { Prize, UserGroupStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import type { Skin, UserSkin } from '@/api/skin';
import { PrizeType, TakeStatus } from '@/missions/codes';
import { missionById, type Group } from '@/missions/groups';
import { snapshotOf } from '@/pages/points/mall/orders/orderRules';

import { entriesOf, knownStatusOf } from '../kit/groupView';

export const SKIN_GROUP = 72;
export const BOX_GROUP = 74;
export const HELP = { groupCode: 73, missionId: 275 };

export interface GoddessState {
  isLoading?: boolean;
  /**
   * nextPurchase looks up a right's mission here; the mission's codeDicJs names the goods which
   * that right buys.
   */
  activityRulesData?: Group;
  goodsInfo?: MallGoodsDetail;
  /** Its entries: the claim of the skins, the rides that make them last. */
  skinStatusData?: UserGroupStatus;
  /** Its entries are the rights to buy a box. */
  purchaseQualificationData?: UserGroupStatus;
  inviteFriendList?: InvitedFriend[];
  userBindStatus?: Binding;
  inviteCode: string;
  orderList?: MallOrder[];
  /** What the orders have brought, by `transRelNo`. */
  prizeDetailsMap?: Record<string, Partial<Prize> | undefined>;
  skinListForGirlData?: Skin[];
  skinForGirlStatusData?: UserSkin[];
  /** Picked on the screen, though perhaps not in use yet. */
  isSelectedSkinNow?: Pick<Skin, 'skinType'>;
}

/**
 * A claim state above 0 is not listed, and SkinCard shows it as already claimed.
 */
export const ClaimState = { unverified: -2, barred: -1, open: 0 } as const;
export const InvFlag = { mayEnter: 2, hasHelped: 3 } as const;

/** `runStatus` of a right to buy a box. */
export const Right = { unused: 0, inPayment: 2, used: 3 } as const;

export const ORDER_OPEN = '您有进行中订单，请在1分钟后再试';
const BOX = '出行盲盒';
const SLOTS = 5;

export function skinTasksOf({ skinStatusData }: GoddessState) {
  // The entries are told apart by position alone: the claim first, the rides second.
  const [claim, rides] = entriesOf(skinStatusData);
  // "1/2" gives num "1" and total "2". Missing customData leaves both as empty texts, not
  // undefined.
  const [num = '', total = ''] = String(rides?.customData ?? '').split('/');
  return {
    claimId: claim?.missionId,
    claimState: knownStatusOf(claim) ?? NaN,
    rideState: knownStatusOf(rides) ?? NaN,
    num,
    total,
  };
}

/**
 * A right in payment still reads as obtained. Any other state, such as 1, a negative one or
 * undefined, reads as not obtained.
 */
function slotText(state: number | undefined) {
  if (state === Right.unused || state === Right.inPayment) return '已获取';
  return state === Right.used ? '已使用' : '未获取';
}

export function rightsOf({ purchaseQualificationData }: GoddessState) {
  // The slots are padded or cut to five, but the counts below run over every entry, so a sixth
  // right would be counted without being drawn. obtained includes used rights; purchasable does
  // not.
  const states = entriesOf(purchaseQualificationData).map(knownStatusOf);
  return {
    slots: Array.from({ length: SLOTS }, (_, at) => slotText(states[at])),
    purchasable: states.filter((state) => slotText(state) === '已获取').length,
    obtained: states.filter((state) => state !== undefined && state >= 0).length,
    hasOrderInPayment: states.includes(Right.inPayment),
  };
}

export interface BoxPurchase {
  goodsId: Numeric;
  priceSkuNo: Numeric;
  missionId: Numeric;
  missionGroupCode: Numeric;
}

/** What the first unused right buys, which need not be the goods on view; else why nothing. */
export function nextPurchase(state: GoddessState): BoxPurchase | string {
  // Comes before the search for an unused right: one open order blocks buying even when other
  // rights are free.
  if (rightsOf(state).hasOrderInPayment) return ORDER_OPEN;
  const rights = entriesOf(state.purchaseQualificationData);
  const right = rights.find((entry) => knownStatusOf(entry) === Right.unused);
  if (!right) return '当前暂不能购买盲盒';
  const sold = missionById(state.activityRulesData, right.missionId)?.codeDicJs;
  if (!sold) return '获取商品信息失败，请稍后重试';
  const { goodsId, priceSkuNo } = sold as Partial<BoxPurchase>;
  // The cast above checks nothing, so both fields are tested here. An empty text or a 0 is refused
  // like a missing value.
  if (!goodsId || !priceSkuNo) return '商品信息不完整，请稍后重试';
  return { goodsId, priceSkuNo, missionId: right.missionId, missionGroupCode: BOX_GROUP };
}

/** A bought box, or what came out of it. */
export interface BoxFace {
  goodsName: string;
  imgUrl?: string | null;
  /** Only of a box that is still closed. */
  userPrizeId?: Numeric | null;
}

export function faceOfPrize(prize: Partial<Prize>): BoxFace {
  // Both conditions are needed: a prize of another type, or a lottery already taken, gets no
  // userPrizeId and so is not offered for opening.
  const isClosed =
    sameCode(prize.prizeType, PrizeType.lottery) && sameCode(prize.takeStatus, TakeStatus.waiting);
  const userPrizeId = isClosed ? prize.userPrizeId : undefined;
  return { goodsName: prize.prizeName || BOX, imgUrl: prize.imgUrl, userPrizeId };
}

export function getOrderGoodsInfo(
  { orderTrans, orderDetail }: Pick<MallOrder, 'orderTrans' | 'orderDetail'>,
  prizes: GoddessState['prizeDetailsMap'],
): BoxFace {
  const prize = prizes?.[orderTrans?.transRelNo ?? ''];
  // A known prize wins over the snapshot. The snapshot's face carries no userPrizeId, so an order
  // whose prize is not known can be viewed but not opened.
  if (prize) return faceOfPrize(prize);
  const { goodsName, imgUrl } = snapshotOf(orderDetail);
  return { goodsName: goodsName || orderDetail?.goodsName || BOX, imgUrl };
}
