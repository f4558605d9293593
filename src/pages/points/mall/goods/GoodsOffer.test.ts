/*
 * Tests the offer model against a fake gateway, and the pure rules for obstacles, quota windows
 * and costs by plain calls. The model tests run on fake timers, so delayed answers arrive when the
 * clock is advanced, and overlapping requests can be put in a fixed order. The builders `sku` and
 * `quota` supply records with just the fields the rules read.
 */
import type { MallSku, PurchaseQuota } from '@/api/mallRecords';
import { store } from '@/app/store';

import { connectGateway } from '../../../../../gateway/createGateway';
import { pointsMall } from '../../pointsmall/pointsMall';

import { costLines, fullPriceVariant, obstacleTo, windowOf } from './variants';
import { GoodsOffer } from './GoodsOffer';

const QUOTA = '/activity/market//market/userGoodsLbp';

/**
 * The first character becomes the `skuNo`, so 'a4' and 'a1' are two prices of the same item 'a',
 * while 'b1' belongs to another.
 */
const sku = (priceSkuNo: string, priceType: number, more?: Partial<MallSku>): MallSku => ({
  skuNo: priceSkuNo[0]!,
  priceSkuNo,
  priceType,
  ...more,
});

/**
 * By the server's clock the window starts in 90 seconds and ended an hour ago, which gives the
 * window test one positive and one negative difference.
 */
const quota = (canBuyFlag: string): PurchaseQuota => ({
  canBuyFlag,
  lbpCount: 1,
  sysNowTime: '2026-03-01 10:00:00',
  validStTime: '2026-03-01 10:01:30',
  validEnTime: '2026-03-01 09:00:00',
});

it('chooses no full price by itself, and keeps each quota to its own variant', async () => {
  jest.useFakeTimers();
  await store.save('token', 't-1001-1');
  const gateway = connectGateway();
  const [full, first, second] = [sku('a4', 4), sku('a1', 1), sku('b1', 1)];
  gateway.next('/activity/market//market/goodsAllShow', {
    data: { skuList: [full, first, second] },
  });
  const blocked = { data: quota('1') };
  // The answers are used up in the order of the choices below: a blocked quota for the load, a
  // failure code for the second variant, a late blocked quota for the first, and empty data for
  // the second again.
  gateway.next(QUOTA, blocked, { code: '5000' }, { ...blocked, delay: 500 }, { data: null });
  const offer = new GoodsOffer(pointsMall, 1);
  const settle = () => jest.advanceTimersByTimeAsync(1000);

  void offer.load();
  await settle();
  expect(offer.current()).toMatchObject({ variant: first, quota: blocked.data });
  // The full-price entry stands first in the list, yet the load chose 'a1'; it is found here
  // through the shared `skuNo` 'a'.
  expect(fullPriceVariant(offer.current())).toEqual(full);

  const free = { variant: second, quota: undefined, isQuotaLoaded: true };
  offer.choose(second);
  await settle();
  expect(offer.current()).toMatchObject(free);

  // The quota of the first variant takes 500 ms, and the choice changes after 100 ms. When the
  // late answer arrives it must be dropped, or the second variant would appear blocked.
  offer.choose(first);
  await jest.advanceTimersByTimeAsync(100);
  offer.choose(second);
  await settle();
  expect(offer.current()).toMatchObject(free);
});

it('begins each load at the first variant, but keeps one that is chosen while it is under way', async () => {
  jest.useFakeTimers();
  await store.save('token', 't-1001-1');
  const [first, second] = [sku('a1', 1), sku('b1', 1)];
  connectGateway().always('/activity/market//market/goodsAllShow', {
    data: { skuList: [first, second] },
    delay: 500,
  });
  const offer = new GoodsOffer(pointsMall, 1);

  void offer.load();
  // The load clears the remembered choice before its first await, so a choice made right after the
  // call survives until the goods arrive.
  offer.choose(second);
  await jest.advanceTimersByTimeAsync(1000);
  expect(offer.current().variant).toEqual(second);

  void offer.load();
  await jest.advanceTimersByTimeAsync(1000);
  expect(offer.current().variant).toEqual(first);
});

// The first row is short of points and also sold out, which fixes the order of the checks: points,
// then stock, then limit. A stock of null does not count as sold out.
it.each([
  [101, 0, '1', '当前积分不足'],
  [100, 0, '1', '商品已兑完'],
  [100, undefined, '2', '您已达到限购上限'],
  [100, undefined, '0', undefined],
])('with 100 points, a price of %d, %s left and flag %s: %s', (point, residue, flag, obstacle) => {
  const variant = sku('a1', 1, { point, goodsStock: residue === undefined ? null : { residue } });
  expect(obstacleTo({ myPoints: 100, variant, quota: quota(flag), isQuotaLoaded: true })).toBe(
    obstacle,
  );
});

it('counts a window by the clock of the server, and never below zero', () => {
  expect(['2', '0', '3'].map((flag) => windowOf(quota(flag)))).toEqual([
    { text: '限购开始时间：', seconds: 90 },
    { text: '限购剩余时间：', seconds: 0 },
    { text: '限购已结束' },
  ]);
});

// A single piece keeps the price as it was sent, so '29.00' keeps its zeros; three at 19.9 are
// multiplied and rounded to 59.7. Type 4 ignores its points.
it.each([
  [0, {}, 1, ['花费0元']],
  [4, { price: '29.00', point: 5 }, 1, ['花费29.00元']],
  [3, { price: 19.9, point: '100' }, 3, ['花费59.7元', '消耗300积分']],
])('names what type %d costs at %j, %d times', (type, price, count, costs) => {
  expect(costLines(sku('a', type, price), count)).toEqual(
    costs.map((cost) => `本次兑换需要${cost}`),
  );
});
