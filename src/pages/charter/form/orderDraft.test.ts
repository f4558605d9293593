/*
 * Tests the draft of an order from its first complaint to its placing, with the requests answered
 * by a test gateway. The early tests need only plain functions; those that place an order also
 * save a `userId` first. Answers queued with `next` stand in for refusals and broken connections.
 */
import { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';
import { tripOf } from '../openOrderForm';

import { askPrice, placeOnce, placeOrder } from './orderCalls';
import { complaintOf, newDraft, orderFields, type OrderDraft } from './orderDraft';
import { firstWaypoints, middlenodeOf, withNewRow, withPlace } from './waypoints';

const hire = { car: { car_id: 101 }, baocheType: { id: 1, title: '半日' } };
const place = { name: '甲', location: '120,30' };
const blank = newDraft(tripOf());

test('the form asks for what is missing, one thing after the other', () => {
  // An invoice is wanted from the start, as the last check would otherwise never complain.
  let draft: OrderDraft = { ...blank, wantsInvoice: true };
  const steps: [string, Partial<OrderDraft>, Partial<OrderDraft['trip']>?][] = [
    ['请点击查看乘车须知！', { hasAgreed: true }],
    ['请选择要联系人！', { passenger: { id: 1 } }],
    ['请选择开始日期！', {}, { dayValue: '2025-05-02' }],
    ['请选择开始时间！', {}, { dayTimeValue: '08:00' }],
    ['请选择结束日期！', {}, { edayValue: '2025-05-01' }],
    ['请选择结束时间！', {}, { edayTimeValue: '07:00' }],
    ['请选择起点！', {}, { startAddress: place }],
    ['请选择终点！', {}, { endAddress: place }],
    ['请选择开票信息！', { wantsInvoice: false }],
  ];
  // Each text is expected before its own change is made, so a step proves both that the check
  // fires and that the change settles it.
  for (const [complaint, change, trip] of steps) {
    expect(complaintOf(draft)).toBe(complaint);
    draft = { ...draft, ...change, trip: { ...draft.trip, ...trip } };
  }
  expect(complaintOf(draft)).toBeUndefined();
});

// The paper flag is sent either way, as 1 here, while the kept invoice 9 goes out as 0 until it is
// wanted.
test('an invoice title counts only while an invoice is wanted', () => {
  const draft = { ...blank, invoice: { id: 9 }, onPaper: true };
  expect(orderFields(1, hire, draft)).toMatchObject({ invoice: 0, invoice_type: 1 });
  expect(orderFields(1, hire, { ...draft, wantsInvoice: true }).invoice).toBe(9);
});

// The added rows get the ids 5000 and 5001, so the place lands in one of them alone and the two
// unchosen rows are left out.
test('only chosen waypoints are sent, also from rows that were added in one millisecond', () => {
  const rows = withNewRow(withNewRow(firstWaypoints, 5000), 5000);
  expect(middlenodeOf(rows)).toBeUndefined();
  expect(middlenodeOf(withPlace(rows, 5000, place))).toBe(
    '[{"id":5000,"name":"甲","xys":"120,30"}]',
  );
});

// In the first case the refusal wins although there is an id in `data`. The next ones have no id,
// the word "null" or an object in its place, and the last isn't JSON; without a message the
// general text is told.
test.each([
  ['{"code":"500","msg":"车辆已满","data":7}', '车辆已满'],
  ['{"code":401,"msg":"无权限"}', '无权限'],
  ['{"code":200,"data":"null"}', '接口错误'],
  ['{"code":200,"data":{"id":7}}', '接口错误'],
  ['<html>', '接口错误'],
])('%s places no order', async (text, told) => {
  connectGateway().next('/charter/api/addorder', { text });
  await store.save('userId', 1001);
  await expect(placeOrder(hire, blank)).rejects.toThrow(told);
});

test("an answer without a price fails with the server's word", async () => {
  connectGateway();
  await expect(askPrice({ ...hire, baocheType: { id: 4, title: '' } })).rejects.toThrow(
    '暂无此套餐',
  );
});

// Five calls make four requests. The dropped one leaves no order, and the first order is already
// known, so the next call sends again. The lost one did place its order, so the last call finds
// that among the rider's orders and sends nothing.
test('after a lost answer its own order is found, never an equal one that was meant as well', async () => {
  const gateway = connectGateway();
  jest.spyOn(console, 'warn').mockReturnValue();
  await store.save('userId', 1001);
  const screen = new ScreenLife();
  // The end of the trip stays unchosen, which is fine here: `placeOnce` doesn't run `complaintOf`,
  // that is up to its caller.
  const trip = tripOf({ startAddress: place, endAddress: place, dayValue: '2099-01-01' });
  const draft = { ...newDraft({ ...trip, dayTimeValue: '08:00' }), passenger: { id: 1 } };
  const order = () => placeOnce(screen, hire, draft);

  const first = await order();
  gateway.next('/charter/api/addorder', { dropped: true });
  await expect(order()).rejects.toThrow();
  const second = await order();
  gateway.next('/charter/api/addorder', { lost: true });
  await expect(order()).rejects.toThrow();
  const third = await order();

  expect(new Set([first, second, third]).size).toBe(3);
  expect(gateway.requests.filter(({ path }) => path.endsWith('addorder'))).toHaveLength(4);
});
