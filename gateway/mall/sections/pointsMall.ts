/*
 * Builds three shelves of goods, one for each category, and exports them as a single section whose
 * goods follow the same order as its categories. A row passes through shelf, which gives the item
 * a stock of 200 and one variant made of the row's cost and market price. The row's last object is
 * spread over that result, so what stands there replaces the default.
 */
import { pictures, WAY, type SectionData } from '../GoodsData';
import { DAY, running, shelf } from '../shelf';

/**
 * Lets a row set the flag by naming it in its last object.
 */
const isRecommended = true;

/**
 * Rows 106 and 107 have windows that are not open: one starts 1440 minutes ahead, the other ended
 * 1440 minutes ago. An empty cost, as in 102, leaves the variant with neither price nor points.
 */
const tickets = shelf('ride', WAY.sms, [
  [101, '公交单次乘车券', 'ticket', { point: 30 }, 2, { isRecommended, salesDesc: '全市线路通用' }],
  [102, '新人免费乘车券', 'ticket-1', {}, 2, { quota: running(1), salesDesc: '每人限领一张' }],
  [103, '地铁单程券', 'ticket-4', { point: 80 }, 4, { quota: running(2) }],
  [104, '公交周卡', 'card', { price: 9.9, point: 50 }, 20],
  [105, '公交月卡', 'card-1', { price: 45 }, 60],
  [
    106,
    '双层巴士观光券',
    'ticket-3',
    { point: 100 },
    30,
    { quota: { count: 1, minutes: [DAY, 8 * DAY] } },
  ],
  [
    107,
    '夜游专线体验券',
    'ticket-5',
    { point: 60 },
    15,
    { quota: { count: 1, minutes: [-8 * DAY, -DAY] } },
  ],
]);

/**
 * Rows 201 and 204 bring their own variants, which replace the one built by shelf. Their cost and
 * market price columns then reach no variant, so each variant has to carry its own figures and
 * stock.
 */
const keepsakes = shelf('gift', WAY.code, [
  [
    201,
    '澈港公交马克杯',
    'cup',
    {},
    39,
    {
      isRecommended,
      pictures: pictures('cup', 'cup-3', 'cup-6'),
      quota: running(2),
      variants: [
        { modelName: '海港蓝', point: 60, marketPrice: 39, stock: 48, fullPrice: 29 },
        { modelName: '樱花粉', point: 90, marketPrice: 39, stock: 12 },
        { modelName: '青草绿', point: 60, marketPrice: 39, stock: 0 },
      ],
    },
  ],
  [202, '线路图笔记本', 'book', { point: 40 }, 18],
  [203, '复古公交模型', 'bus', { price: 59 }, 99, { isRecommended, salesDesc: '1:64 合金车身' }],
  [204, '纪念交通卡', 'card-4', {}, 30, { variants: [{ point: 100, marketPrice: 30, stock: 0 }] }],
  [205, '双层巴士模型', 'bus-3', { price: 39, point: 800 }, 129],
  [206, '站牌冰箱贴', 'gift-1', { point: 150 }, 12],
  [207, '新春福袋', 'gift', { point: 2000 }, 88],
]);

const everyday = shelf('life', WAY.post, [
  [301, '环保帆布袋', 'bag', { price: 5, point: 20 }, 25, { isRecommended, salesDesc: '包邮到家' }],
  [302, '晴雨两用伞', 'umbrella', { price: 19.9, point: 100 }, 59],
  [303, '随行保温杯', 'cup-1', { price: 49 }, 89],
  [304, '通勤手提包', 'bag-5', { point: 1200 }, 79],
  [305, '城市漫游手册', 'book-2', { point: 50 }, 28],
  [306, '长柄雨伞', 'umbrella-3', { price: 29 }, 49],
  // Ordered at once: the rider gives the address afterwards.
  [307, '城市风景明信片', 'card-6', { point: 20 }, 10, { goodsType: 1 }],
  [308, '节日礼盒', 'gift-4', { price: 68, point: 500 }, 138],
]);

/**
 * A categoryCode here has to equal the first argument of a shelf call, as that is the code its
 * goods carry.
 */
export const pointsMall: SectionData = {
  categories: [
    { categoryCode: 'ride', categoryName: '出行票券' },
    { categoryCode: 'gift', categoryName: '公交文创' },
    { categoryCode: 'life', categoryName: '生活好物' },
  ],
  goods: [...tickets, ...keepsakes, ...everyday],
};
