import { dataOr } from '@/api/endpoint';
import { getGoodsList, pageOrder } from '@/api/mall';
import type { MallGoods, MallOrder } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import type { Group } from '@/missions/groups';
import { asRider } from '@/pages/points/mall/asRider';

import { loadGroupAlone } from '../parts/loadGroupAlone';

const GROUP = 63;
const TIMED_OUT = 93;
const BOXES = { categoryFirst: '63', page: { size: 10, current: 1 } };

/** The rider's order, or else the box on offer. */
export interface Fair {
  group?: Group;
  order?: MallOrder;
  goods?: MallGoods;
}

/** All or nothing: a list that did not come is not an empty one, or the box would be sold twice. */
export async function loadFair(): Promise<Fair> {
  const group = await loadGroupAlone(GROUP);
  if (!group) return {};
  const query = await asRider({ ...BOXES, goodsTypes: [1] });
  const orders = (await dataOr(pageOrder(query), undefined))?.records;
  if (!orders) return {};
  const order = orders.find(({ orderState }) => !sameCode(orderState, TIMED_OUT));
  if (order) return { group, order };
  const goods = (await dataOr(getGoodsList({ ...BOXES, goodsType: 1 }), undefined))?.records;
  return goods ? { group, goods: goods[0] } : {};
}
