/*
 * Sells mystery boxes through purchase rights that are unlocked by inviting friends. `helpGroup`
 * shows the friends, `rightOf` derives the state of a right from their number and from its order,
 * and `boxGroup` uses that state both to show the right and to decide whether a report may place
 * an order. Orders are remembered by rider and mission id in `ordersByRight`.
 */
import { theme } from '../../../src/pages/campaigns/goddessDay/theme';
import { kept } from '../../kept';
import { isPaid, linesOf, placeOrder } from '../../mall/orders';
import { goddessBox } from '../../mall/sections/goddessBoxes';
import { STATE, type Order } from '../../mall/Shop';
import type { GroupData, Visit } from '../../missions/GroupData';
import { Refusal } from '../../refusal';
import type { Rider } from '../../Riders';
import { RUNNING, type Campaign } from '../Campaign';
import { earlierFriends, helpersIn } from '../friends';

import { pictures } from './pictures';
import { skinGroup } from './skinGroup';

const RIGHT = { locked: -2, unused: 0, inPayment: 2, used: 3 };
const RIGHT_IDS = [276, 277, 278, 279, 280];
const FRIENDS_FOR_RIGHT = 2;
const TIME_TO_PAY_MS = 60_000;

const { goodsId } = goddessBox;
const priceSkuNo = `S${goodsId}-1P`;

/**
 * The 73 must remain the code of `helpGroup`, because helpers are looked up by it. The owner
 * begins with three friends, enough for the first right; one helper more opens the second.
 */
const friends = (visit: Visit) => [...helpersIn(73, visit), ...earlierFriends(visit, 3)];

const helpGroup: GroupData = {
  groupCode: 73,
  groupName: theme.title,
  days: RUNNING,
  missions: [{ missionId: 275, missionName: '邀请助力' }],
  friends,
};

const ordersByRight = kept((_: Rider) => new Map<number, Order>());

/** An order that has not been paid within its minute is cancelled, and frees its right. */
function orderOf(rightId: number, { rider, now }: Visit): Order | undefined {
  const order = ordersByRight(rider).get(rightId);
  // Expiry is settled on reading, without a timer: whoever asks first after the minute cancels the
  // order. At exactly 60 seconds it can still be paid.
  if (order?.orderState === STATE.unpaid && now > order.createdAt + TIME_TO_PAY_MS) {
    order.orderState = STATE.cancelled;
  }
  // The cancelled order stays in the map but counts as none, until a new order for the same right
  // replaces it.
  return order?.orderState === STATE.cancelled ? undefined : order;
}

function rightOf(rightId: number, visit: Visit) {
  const order = orderOf(rightId, visit);
  if (order) {
    const customData = JSON.stringify([{ payWay: 0, payId: order.orderId }]);
    return { runStatus: isPaid(order) ? RIGHT.used : RIGHT.inPayment, customData };
  }
  // The order is looked at first, so the number of friends matters just for a right without one.
  // Right 276 needs 1 × 2 = 2 friends, and 280 needs 5 × 2 = 10.
  const needed = (RIGHT_IDS.indexOf(rightId) + 1) * FRIENDS_FOR_RIGHT;
  return { runStatus: friends(visit).length >= needed ? RIGHT.unused : RIGHT.locked };
}

const boxGroup: GroupData = {
  groupCode: 74,
  groupName: theme.title,
  groupRoleDesc:
    '<p>1. 实名认证的女性乘客可免费领取2款主题皮肤7天，完成2次扫码乘车后永久有效。</p><p>2. 每邀请2名好友助力，解锁1次盲盒购买资格，最多5次。</p><p>3. 盲盒数量有限，先到先得；开出的乘车券发放至票夹。</p>',
  pictures: ['/images/goddessDay.png'],
  settings: { goodsId },
  days: RUNNING,
  onHomeList: true,
  missions: RIGHT_IDS.map((missionId) => ({
    missionId,
    missionName: '盲盒购买资格',
    codeDicJs: { goodsId, priceSkuNo },
    repeat: 'free',
    entry: (_, visit) => rightOf(missionId, visit),
  })),
  // A right that has its order keeps it: a second report orders nothing.
  judge({ mission: { missionId } }, visit) {
    const { runStatus } = rightOf(missionId, visit);
    if (runStatus === RIGHT.locked) throw new Refusal('3122', '暂无购买资格');
    if (runStatus !== RIGHT.unused) return;
    // The order is placed during judging and must be stored under the right at once; otherwise the
    // next report would find the right unused and order again.
    const order = placeOrder(linesOf([{ priceSkuNo, buyCount: 1 }]), visit);
    ordersByRight(visit.rider).set(missionId, order);
  },
};

export const goddessDay: Campaign = {
  route: 'ErliuGoddessDayPage',
  theme,
  emblem: 'flower',
  groups: [skinGroup, helpGroup, boxGroup],
  remote: pictures,
};
