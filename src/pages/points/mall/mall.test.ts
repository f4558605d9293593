/*
 * Checks the mall's rules for prices, deadlines, claims and addresses, and where a newly built
 * order leads. The rules are called directly with tables of input and expected result. The order
 * builds run against a spy on the router, so their tests compare both the outcome and the names of
 * the screens opened.
 */
import dayjs from 'dayjs';

import { RequestFailure } from '@/api/envelope';
import type { MallOrder } from '@/api/mallRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { ScreenLife } from '@/app/ScreenLife';

import { addressProblem } from './addresses/addresses';
import { methodText } from './pay/methodText';
import { timeToPay } from './pay/useTimeToPay';
import { pointsMall } from '../pointsmall/pointsMall';

import { buildOrder } from './orders/buildOrder';
import { claimWay, isPayable, payDeadlineToUtcMs } from './orders/orderRules';
import { goodsPriceText, renderAmountText, renderPriceText } from './prices';

/**
 * An unpaid order with an id, unless a row overrides it. The cast lets a row give only the fields
 * its rule reads.
 */
const order = (more: Partial<MallOrder>) => ({ orderId: 7, orderState: 1, ...more }) as MallOrder;

// Types come as numbers and as strings, and amounts may be null, empty or zero. Type 3 keeps its
// zero points in "12.5元+0积分", while the text made from the amounts alone drops them.
it.each([
  [0, null, null, '免费', '免费', '免费'],
  ['1', 0, 300, '300积分', '300积分', '积分兑换'],
  [3, 12.5, 0, '12.5元+0积分', '12.5元', '积分兑换+支付宝支付'],
  [4, '30', '', '30元', '30元', '支付宝支付'],
  [7, 1, 2, '', '1元+2积分', '积分兑换'],
])('writes a price of type %s', (type, price, point, byType, byAmount, method) => {
  expect(renderPriceText(type, price, point)).toBe(byType);
  // Type 4 is the exception: the goods text is empty where the text by type gives "30元".
  expect(goodsPriceText({ priceType: type, price, point })).toBe(type === 4 ? '' : byType);
  expect(renderAmountText(price, point, '免费')).toBe(byAmount);
  expect(methodText(type, true)).toBe(method);
});

// Hours run past a day: from 10:00:00 to 11:03:04 on the next day is 25:03:04. A deadline equal to
// now can still be paid, one second earlier can't. April 31 would roll over into May, so it counts
// as no deadline.
it.each([
  [' 2026-03-02 11:03:04 ', '25:03:04', true],
  ['2026-03-01 10:00:00', '00:00:00', true],
  ['2026-03-01 09:59:59', '00:00:00', false],
  ['2026-04-31 10:00:00', '00:00:00', false],
  ['', '00:00:00', false],
  [null, '00:00:00', false],
])('counts down to the deadline "%s"', (payDeadline, left, mayPay) => {
  // A fixed now, passed to both functions, keeps the rows independent of the real clock.
  const now = dayjs('2026-03-01 10:00:00').valueOf();
  expect(timeToPay(payDeadlineToUtcMs(payDeadline), now)).toBe(left);
  expect(isPayable(order({ payDeadline }), now)).toBe(mayPay);
});

// The state has to fit the way: 22 for way 2, 11 for way 3. Way 2 in state 11 therefore gives
// nothing, and neither does way 5.
it.each([
  [2, 22, 'code'],
  ['3', '11', 'sms'],
  [2, 11, undefined],
  [5, 11, undefined],
])('hands over way %s in state %s by %s', (transWay, transState, way) => {
  expect(claimWay(order({ orderTrans: { transWay, transState } }))).toBe(way);
});

/**
 * Way 0 is among the cash ways, so state 1 makes this a payment that is due.
 */
const payment = (payState: number) => [{ payId: 1, payWay: 0, payState, payablePrice: 5 }];

// An unpaid order goes to payment only if a payment is due. State 3 is not unpaid, so it leads to
// the details even with one due, and 11 counts as settled. The last row carries an order too, but
// its code keeps the screen where it is.
it.each([
  ['9000', order({ orderPayList: payment(1) }), 'built', ['PayPage']],
  ['9000', order({ orderPayList: payment(4) }), 'built', ['OrderDetails']],
  ['9000', order({ orderState: 3, orderPayList: payment(1) }), 'built', ['OrderDetails']],
  ['9000', order({ orderState: 93 }), 'built', ['OrderDetails']],
  ['9000', order({ orderState: 11 }), 'built', ['PaySuccess']],
  ['9000', undefined, 'unclear', ['ExchangeRecord']],
  ['6006', order({ orderState: 11 }), 'untold', []],
])('follows a build answered %s with %j', async (code, data, outcome, screens) => {
  // Spying again on the same method returns the existing spy, so calls of earlier rows are cleared
  // before this one counts its own.
  const replace = jest.spyOn(routerHelper, 'replace').mockClear();
  const answer = Promise.resolve({ code, message: '', data });
  expect(await buildOrder(pointsMall, new ScreenLife(), answer)).toBe(outcome);
  expect(replace.mock.calls.map(([{ name }]) => name)).toEqual(screens);
});

// A refusal leaves the rider on the screen. An empty code leaves it open whether the order was
// made, so the list takes the screen's place.
it.each([
  ['a refusal', '3403', 'refused', []],
  ['no answer', '', 'unclear', ['ExchangeRecord']],
])(
  'after %s the rider orders again, or sees the orders first',
  async (_, code, outcome, screens) => {
    const replace = jest.spyOn(routerHelper, 'replace').mockClear();
    const call = Promise.reject(new RequestFailure('', code));
    expect(await buildOrder(pointsMall, new ScreenLife(), call)).toBe(outcome);
    expect(replace.mock.calls.map(([{ name }]) => name)).toEqual(screens);
  },
);

// Rows with two faults fix the order of the checks: the name is reported before the phone number,
// the district before the street address.
it.each([
  [{ receiver: ' ', receiveNumber: '' }, '请输入收货人姓名'],
  [{ receiveNumber: ' ' }, '请输入手机号'],
  [{ receiveNumber: '12900000009' }, '请输入正确的手机号'],
  [{ receiverDistrict: '', receiverAddress: '' }, '请选择所在地区'],
  [{ receiverAddress: ' ' }, '请输入详细地址'],
  [{}, undefined],
])('finds in an address with %j: %s', (change, problem) => {
  // Valid as it stands, spaces around the name included. Each row spreads its change over it.
  const address = {
    receiver: ' 林 ',
    receiveNumber: '13900000009',
    receiverProvince: '省',
    receiverCity: '市',
    receiverDistrict: '区',
    receiverAddress: '街',
  };
  expect(addressProblem({ ...address, ...change })).toBe(problem);
});
