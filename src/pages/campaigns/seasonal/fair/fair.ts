/*
 * Finds out whether a rider already has an order for one boxed offer and chooses the button to
 * match. The group is loaded first, then the orders, and the goods are asked for only when no
 * order still stands. fairAction makes no request: it works from that result alone.
 */
import { dataOr } from '@/api/answers';
import { getGoodsList, pageOrder } from '@/api/mall';
import type { MallGoods, MallOrder } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import type { Group } from '@/missions/groups';
import { loadGroupAlone } from '@/missions/loadGroup';
import { asRider } from '@/pages/points/mall/asRider';

const GROUP = 63;
const TIMED_OUT = 93;
const BOXES = { categoryFirst: '63', page: { size: 10, current: 1 } };

/** The rider's order, or else the box on offer. */
export interface Fair {
  group: Group;
  order?: MallOrder;
  goods?: MallGoods;
}

/** Nothing where the call failed: that is not the same as a rider without one. */
export async function loadBoxOrder(): Promise<{ order?: MallOrder } | undefined> {
  const query = await asRider({ ...BOXES, goodsTypes: [1] });
  const orders = (await dataOr(pageOrder(query), undefined))?.records;
  if (!orders) return undefined;
  // The first order that has not timed out wins: states 93, 11 give the one in state 11. With none
  // left, the object still comes back, its order undefined.
  return { order: orders.find(({ orderState }) => !sameCode(orderState, TIMED_OUT)) };
}

/** All, or nothing. */
export async function loadFair(): Promise<Fair | undefined> {
  const group = await loadGroupAlone(GROUP);
  const own = group && (await loadBoxOrder());
  if (!own) return undefined;
  if (own.order) return { group, order: own.order };
  const goods = (await dataOr(getGoodsList({ ...BOXES, goodsType: 1 }), undefined))?.records;
  // An empty goods list still counts as loaded; goods is then undefined and the buy button is
  // disabled.
  return goods ? { group, goods: goods[0] } : undefined;
}

export interface FairAction {
  label: string;
  /** Without it the button is disabled. */
  does?: 'buy' | 'continue' | 'refresh' | 'open';
  isError?: boolean;
}

const DELIVERING: FairAction = { label: '发货中，点击刷新', does: 'refresh' };
const DELIVERED: FairAction = { label: '我的奖品', does: 'open' };

const BY_ORDER_STATE: Record<string, FairAction | undefined> = {
  1: { label: '继续支付', does: 'continue' },
  11: DELIVERING,
  12: DELIVERING,
  22: DELIVERED,
  90: DELIVERED,
};

/** The one button under the box. */
export function fairAction({ order, goods }: Fair): FairAction {
  // With no goods, does becomes undefined, which is what disables the button.
  if (!order) return { label: '立即抢购', does: goods && 'buy' };
  const known = BY_ORDER_STATE[order.orderState];
  return known ?? { label: '订单异常，请稍后再查', does: 'refresh', isError: true };
}
