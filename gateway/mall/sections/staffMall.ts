/*
 * Builds the goods of a second section from three shelves, in the order of its categories. The
 * details that differ from a plain row, such as a quota, another way or several variants, come in
 * a row's last object and win over what shelf sets.
 */
import { pictures, WAY, type GoodsData, type SectionData } from '../GoodsData';
import { DAY, running, shelf } from '../shelf';

/**
 * The window opens at minute 1, so it is still shut at first and opens shortly after.
 */
const inAMinute: GoodsData['quota'] = { count: 1, minutes: [1, DAY] };

/**
 * Row 7602 names its own way, which replaces the WAY.code given for the whole shelf.
 */
const benefits = shelf('benefit', WAY.code, [
  [7601, '食堂午餐券', 'ticket-2', { point: 150 }, 15],
  [7602, '电影兑换券', 'ticket-4', { point: 300 }, 45, { way: WAY.sms, goodsType: 2 }],
  [7603, '防暑降温包', 'gift-3', {}, 30, { quota: running(1) }],
  [7604, '体检升级套餐', 'card-2', { price: 99 }, 399, { quota: inAMinute }],
]);

/**
 * Shared parts for row 7611. Its variants replace the single one from shelf, so the empty cost and
 * the 69 in that row reach no variant.
 */
const flask: Partial<GoodsData> = {
  pictures: pictures('cup-1', 'cup-4'),
  variants: [
    { modelName: '350毫升', price: 19.9, point: 100, marketPrice: 69, stock: 30, fullPrice: 59 },
    { modelName: '500毫升', price: 25.9, point: 120, marketPrice: 89, stock: 5 },
  ],
};

const home = shelf('home', WAY.post, [
  [7611, '司机保温杯', 'cup-1', {}, 69, flask],
  [7612, '加固雨伞', 'umbrella-1', { price: 15 }, 49],
  [7613, '工装双肩包', 'bag-4', { point: 600 }, 129],
  [7614, '家用工具箱', 'bag-2', { price: 50, point: 5000 }, 259],
]);

const food = shelf('food', WAY.post, [
  [7621, '坚果礼盒', 'gift-1', { price: 39.9, point: 200 }, 128],
  [7622, '明前绿茶', 'gift-2', { price: 58 }, 138],
  [7623, '五谷杂粮', 'bag-1', { point: 260 }, 56],
  [7624, '家常菜谱', 'book-3', { point: 80 }, 32],
]);

export const staffMall: SectionData = {
  categoryFirst: '76',
  categories: [
    { categoryCode: 'benefit', categoryName: '员工福利' },
    { categoryCode: 'home', categoryName: '居家日用' },
    { categoryCode: 'food', categoryName: '食品饮料' },
  ],
  goods: [...benefits, ...home, ...food],
};
