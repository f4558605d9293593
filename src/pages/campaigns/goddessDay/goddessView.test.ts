/*
 * Checks the pure rules of goddessView on plain objects: how rights become slots and counts, what
 * the next purchase is, and how an order gets its name and picture.
 */
import type { Numeric } from '@/api/numeric';

import { getOrderGoodsInfo, ORDER_OPEN, nextPurchase, rightsOf } from './goddessView';

/**
 * Mission ids count from 1, and only mission 2 has goods. A purchase can therefore succeed only
 * through the second right.
 */
const stateOf = (rights: Numeric[], codeDicJs?: Record<string, unknown>) => ({
  inviteCode: '',
  activityRulesData: { missionList: [{ missionId: 2, missionGroupCode: 74, codeDicJs }] },
  purchaseQualificationData: {
    userMissionStList: rights.map((runStatus, at) => ({
      ...{ missionId: at + 1, missionGroupCode: 74 },
      runStatus,
    })),
  },
});

test('rights are counted by their states, and an empty one is not 0', () => {
  // Six states go in and five slots come out, so -2 has no slot. The four obtained are 0, '2', 3
  // and 1.
  expect(rightsOf(stateOf([0, '2', 3, '', 1, -2]))).toEqual({
    slots: ['已获取', '已获取', '已使用', '未获取', '未获取'],
    purchasable: 2,
    obtained: 4,
    hasOrderInPayment: true,
  });
});

const sku = { goodsId: 7, priceSkuNo: 'S7' };

// With 3, 0, 0 the second right is the first unused one. With 2, 0 the open payment blocks the
// unused right.
test.each([
  [[3, 0, 0], sku, { ...sku, missionId: 2, missionGroupCode: 74 }],
  [[2, 0], sku, ORDER_OPEN],
  [[3, -2], sku, '当前暂不能购买盲盒'],
  [[3, 0], undefined, '获取商品信息失败，请稍后重试'],
  [[3, 0], { goodsId: 7 }, '商品信息不完整，请稍后重试'],
])('the purchase with rights %j and goods %j', (rights, goods, purchase) => {
  expect(nextPurchase(stateOf(rights, goods))).toEqual(purchase);
});

const box = { userPrizeId: 9, prizeType: '3', takeStatus: 0 };

// The closed box keeps its userPrizeId and the taken one loses it. Without a prize the snapshot is
// used, and an unreadable snapshot gives way to the order's own goodsName.
test.each([
  [box, '{}', { goodsName: '出行盲盒', userPrizeId: 9 }],
  [{ ...box, takeStatus: 2, prizeName: '乘车券' }, '{}', { goodsName: '乘车券' }],
  [undefined, '{"goodsName":"快照","imgUrl":"a"}', { goodsName: '快照', imgUrl: 'a' }],
  [undefined, 'oops', { goodsName: '商品' }],
])('an order with the prize %j and the snapshot %s', (prize, goodsSnapshot, face) => {
  const order = {
    orderTrans: { transWay: 2, transState: 0, transRelNo: '9' },
    orderDetail: { goodsSnapshot, goodsName: '商品' },
  };
  expect(getOrderGoodsInfo(order, { 9: prize })).toEqual(face);
});
