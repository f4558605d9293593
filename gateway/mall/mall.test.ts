/*
 * Runs the mall's service through a test world whose clock can be moved by hand. One test follows
 * an unpaid order past its deadline; the other checks that refused orders leave points and the
 * order count as they were.
 */
import type { MallGoodsDetail, MallOrder, PurchaseQuota } from '../../src/api/mallRecords';
import { openMarket } from '../services/openMarket';

const one = (priceSkuNo: string) => ({ priceSkuNo, buyCount: 1 });

it('cancels an order that is not paid in time, and gives back what it took', () => {
  const { world, ask } = openMarket();
  // Read anew at each call, to compare stock and points before and after.
  const held = () => [
    ask<MallGoodsDetail>('goodsAllShow', { goodsId: 104 }).skuList?.[0]?.goodsStock?.residue,
    world.riders.owner.points,
  ];
  const { orderId } = ask<MallOrder>('orderBuildV2', one('S104-1P'));
  // The order took one piece of 200 and 50 of 120 points.
  expect(held()).toEqual([199, 70]);

  // One millisecond past the limit, as an order still stands at the limit itself.
  world.now += 15 * 60_000 + 1;
  expect(ask<MallOrder>('getOrder', { orderId }).orderState).toBe(93);
  expect(held()).toEqual([200, 120]);
  expect(() => ask('orderPay', { payId: orderId })).toThrow('超时');
});

it.each([
  ['S102-1P', '1', '限购上限'],
  ['S106-1P', '2', '尚未开始'],
  ['S107-1P', '3', '已结束'],
  ['S204-1P', undefined, '库存不足'],
  ['S207-1P', undefined, '积分不足'],
])('refuses %s, whose quota flag is %s: %s', (priceSkuNo, flag, message) => {
  const { world, ask } = openMarket();
  // Uses up the quota of S102-1P, so that the first row meets its limit.
  ask('orderBuildV2', one('S102-1P'));
  expect(ask<PurchaseQuota | undefined>('userGoodsLbp', { priceSkuNo })?.canBuyFlag).toBe(flag);
  expect(() => ask('orderBuildV2', one(priceSkuNo))).toThrow(message);
  expect([world.riders.owner.points, ask('userOrderCount')]).toEqual([120, 1]);
});
