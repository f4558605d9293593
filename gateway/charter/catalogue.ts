/*
 * Holds what the charter server offers: packages, cars in groups by size, billing rules and common
 * questions. A car's `money` ties it to the packages, as a list of package id and price: in
 * "1-280,2-420", package 2 costs 420. `quote` in the orders reads that text, and refuses a package
 * that is not in it.
 */
import type { CharterCar, CharterPackage, CharterQuestion } from '../../src/api/charterRecords';

/** Ids and classes come now as numbers, now as texts. */
export const packages: CharterPackage[] = [
  { id: 1, title: '半日市内', desc: '4小时/50公里', tips: '-', shichang: 0, licheng: 0 },
  { id: 2, title: '半日周边', desc: '5小时/120公里', tips: '-', shichang: '0', licheng: '1' },
  { id: '3', title: '全日市内', desc: '8小时/80公里', tips: '-', shichang: 1, licheng: 0 },
  { id: 4, title: '全日周边', desc: '10小时/200公里', tips: '-', shichang: 1, licheng: 1 },
];

/**
 * Derives the rest from the number of seats: 19 give a luggage count of 10, rounded up from 9.5,
 * and the picture "car-19". `own` is spread last so that it can replace a default such as the
 * provider.
 */
const car = (id: number, name: string, seats: number, money: string, own: object = {}) =>
  ({
    id,
    car_id: 100 + id,
    car_name: name,
    car_type: seats < 10 ? '舒适型' : '空调客车',
    seats_desc: String(seats),
    xinglishu: String(Math.ceil(seats / 2)),
    imags: `car-${seats}`,
    provider: '澈港公交',
    providerimage: 'logo-1',
    fenshu: id % 2 ? '4.9' : '4.8',
    ordertype: 0,
    money,
    ...own,
  }) satisfies CharterCar;

const partner = { provider: '澄屹客运', providerimage: '' };

/**
 * `price` is written by hand as the lowest in the group, so it has to change along with the cars'
 * `money`. The car with an empty `money` can be seen but not ordered.
 */
export const groups = [
  {
    type: '商务车',
    ctype: '5-9座',
    price: '￥280起',
    cars: [
      car(1, '舒适商务车', 6, '1-280,2-420,3-520'),
      car(2, '豪华MPV', 8, '1-380,3-680,4-880', partner),
    ],
  },
  {
    type: '中巴',
    ctype: '14-23座',
    price: '￥450起',
    cars: [
      car(3, '轻型中巴', 14, '1-450,2-600'),
      car(4, '商务中巴', 19, '1-500,3-900,4-1200'),
      car(5, '观光中巴', 23, ''),
    ],
  },
  {
    type: '大巴',
    ctype: '33-55座',
    price: '￥700起',
    cars: [
      car(6, '城市大巴', 33, '1-700,3-1100'),
      car(7, '旅游大巴', 49, '2-1000,4-1800', partner),
      car(8, '双层观光巴士', 55, '3-780', { ordertype: '1' }),
    ],
  },
];

/**
 * The sample orders pick cars from here by index, so a car inserted earlier would shift them.
 */
export const cars = groups.flatMap((group) => group.cars);

export const billingRules =
  '套餐价包含车辆、司机及套餐内的时长与里程。\n超出时长每小时加收60元，超出里程每公里加收5元。\n路桥费、停车费按实际发生另付。';

export const questions: CharterQuestion[] = [
  { title: '需要提前多久预订？', details: '请至少提前8小时预订，司机接单后会来电与您确认行程。' },
  {
    title: '行程中产生的费用怎么支付？',
    details: '司机录入后，费用会显示在订单中，确认后即可支付。',
  },
  { title: '如何申请退款？', details: '出行前可在订单中申请退款，审核通过后原路退回。' },
];
