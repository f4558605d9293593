/*
 * Drives `formSteps` and the checks without drawing the form. `open` makes a screen with a test
 * gateway and fills the draft; a test then queues answers with `next`, submits, and looks at the
 * bodies sent and at what the rider saw. Expected bodies are put together from `common` and either
 * `listed` or `described`.
 */
import type { RefundableTrip } from '@/api/rideRefund';
import { after, screenForTest } from '@/app/screenForTest';

import type { FormParams } from '../shared/refundParams';

import { firstFault } from './formChecks';
import { formSteps } from './formSteps';
import { formVariant } from './formVariant';
import { noTexts, type RefundDraft } from './RefundDraft';

const APPLY = '/ewm-card/appRecord/refund/applyRefund';
/**
 * Asked before filing again when it is unknown whether the first try went through.
 */
const LIST = '/ewm-card/appRecord/refund/applyRefundFind';

/**
 * `paid` is 2, which makes 2 the cap of the form for this trip.
 */
const trip: RefundableTrip = {
  outTradeNo: 'N1',
  lineNo: '12',
  lineName: '12路',
  busNo: '31024',
  ridingTime: '2025-03-01 08:00:00',
  payTime: '2025-03-01 08:02:00',
  tradeType: 1,
  paid: 2,
  cardNo: 'A1',
  cardType: '34',
  subCardType: 12,
  terminal: 1,
  payMethod: 11,
};

const withTrip: FormParams = { selCard: '1', isTravelOrderNo: '1', selectedItem: trip };
/**
 * Carries the trip too, yet gives a form for a described ride, as the expected bodies show.
 */
const byCard: FormParams = { selCard: '2', selectedItem: trip };

/**
 * Has a value for the fields of all the forms at once, so the bodies prove what each form leaves
 * out: the card form sends no `terminal`, the others do not send '3000'.
 */
const filled: RefundDraft = {
  tradeType: '2',
  terminal: '7',
  cardNo: '3000',
  lineName: '7路',
  ridingTimeDate: '2025-03-02',
  ridingTimeTime: '18:30',
  startStationName: '甲',
  endStationName: '乙',
  refundPayMoney: '2',
  applyUserName: '陈',
  applyUserPhone: '138',
  applyUserRemark: '',
  refundPayAccount: 'chen',
  selectedReason: { id: 1, refundTypeId: 8, refundType: '其他' },
  fileUrl: { url: 'shown', applyUserUrl: 'filed' },
};

async function open(params: FormParams, part: Partial<RefundDraft> = {}) {
  const world = await screenForTest();
  // A copy, because `draw` writes into it; otherwise one test's draft would leak into the next
  // through `noTexts`.
  const drawn = { ...noTexts };
  const draw = (change: object) => void Object.assign(drawn, change);
  const steps = formSteps(world.screen, draw, formVariant(params));
  steps.change({ ...filled, ...part });
  const submit = () => Promise.all([steps.submit(), after()]);
  return { ...world, steps, drawn, submit };
}

const common = {
  startStationName: '甲',
  endStationName: '乙',
  refundPayMoney: '2',
  applyUserName: '陈',
  applyUserPhone: '138',
  applyUserRefundDescribeId: 8,
  applyUserRefundDescribeName: '其他',
  applyUserRemark: '',
  applyUserUrl: 'filed',
};

/**
 * Each case adds `cardNo` or `terminal` itself. The cap here is 16, as there is no paid fare to go
 * by.
 */
const described = {
  isTravelOrderNo: '2',
  tradeType: '2',
  lineName: '7路',
  travelRidingTime: '2025-03-02 18:30:00',
  travelPayTime: '2025-03-02 18:30:00',
  refundPayMaxMoney: 16,
  refundPayType: 2,
  refundPayAccount: 'chen',
};

/**
 * `tradeType` is the trip's 1 and not the draft's '2', and the line is 12路 and not 7路: the trip
 * wins over the draft.
 */
const listed = {
  isTravelOrderNo: '1',
  tradeType: 1,
  lineNo: '12',
  lineName: '12路',
  cardNo: 'A1',
  outTradeNo: 'N1',
  travelRidingTime: trip.ridingTime,
  travelPayTime: trip.payTime,
  refundPayMaxMoney: 2,
  cardType: '34',
  cardSubType: 12,
  terminal: 1,
  payMethod: 11,
  refundPayType: 1,
};

test.each([
  ['trip', withTrip, { ...listed, refundApplyTradeType: '1', refundPhysicalCardId: 1 }],
  [
    'missing-trip',
    undefined,
    { ...described, refundApplyTradeType: '1', refundPhysicalCardId: 1, terminal: '7' },
  ],
  [
    'card',
    byCard,
    { ...described, refundApplyTradeType: '2', refundPhysicalCardId: 2, cardNo: '3000' },
  ],
])('the %s form files its own fields, and is done only on a success', async (_, params, body) => {
  const { gateway, submit, sent, seen, shown } = await open(params);
  // The first try is refused and the second succeeds, so the body compared below is the one at
  // index 1.
  gateway.next(APPLY, { code: '6006' }, { code: '9000' });
  await submit();
  expect([...seen, ...shown()]).toEqual([]);
  await submit();
  expect(sent(APPLY)[1]).toEqual({ ...common, ...body });
  expect(seen).toEqual(['now RefundProgressPage']);
});

test.each([
  ['a trip', withTrip],
  ['a described ride', undefined],
])('an application for %s whose answer was lost is not filed twice', async (_, params) => {
  const { gateway, submit, sent, seen } = await open(params);
  // A 502 leaves open whether the application was filed.
  gateway.next(APPLY, { status: 502 });
  await submit();
  // The lookup fails as well, so nothing is settled and the count of filings must stay at 1.
  gateway.next(LIST, { status: 502 });
  await submit();
  expect(sent(APPLY)).toHaveLength(1);

  const form = sent(APPLY)[0] as object;
  // Status 6 is not under review, so the lookup passes over this one and the form is filed a
  // second time.
  const withdrawn = { ...form, refundStatus: 6 };
  gateway.next(LIST, { data: [withdrawn] });
  gateway.next(APPLY, { status: 502 });
  await submit();
  expect(sent(APPLY)).toHaveLength(2);

  // Now one for the same ride with status 1 stands beside the withdrawn one. It is taken as the
  // result, and the page moves on with still just two filings.
  gateway.next(LIST, { data: [withdrawn, { ...form, refundStatus: 1 }] });
  await submit();
  expect([sent(APPLY).length, seen.at(-1)]).toEqual([2, 'now RefundProgressPage']);
});

test('an application that was filed after its form had closed is not filed from the next one', async () => {
  const { gateway, steps, sent, screen } = await open(undefined);
  gateway.next(APPLY, { code: '9000', delay: 2000 });
  // Not awaited, because the form has to close while the answer is still under way.
  void steps.submit();
  await after();
  screen.close();
  await after(2000);

  // A new screen for the same ride. The record of unsettled filings belongs to the module behind
  // `fileOnce`, not to a screen, so this form looks the ride up before it files.
  const later = await open(undefined);
  later.gateway.next(LIST, { data: [{ ...(sent(APPLY)[0] as object), refundStatus: 1 }] });
  await later.submit();
  expect([later.sent(APPLY), later.seen]).toEqual([[], ['now RefundProgressPage']]);
});

// The cases also pin the order of the checks: the same gaps ask for 卡号 on the card form and for
// 使用APP on the other, and the photo comes before the account. '2.00' and '16' equal their caps and
// pass.
test.each([
  [withTrip, { ...noTexts }, '请输入上车地点'],
  [byCard, { ...noTexts }, '请选择线路类型'],
  [byCard, { cardNo: '', terminal: '', lineName: '' }, '请输入卡号'],
  [undefined, { cardNo: '', terminal: '', lineName: '' }, '请选择使用APP'],
  [undefined, { fileUrl: undefined, refundPayAccount: '' }, '请上传第三方扣费截图'],
  [withTrip, { refundPayAccount: '', refundPayMoney: '2.00' }, undefined],
  [byCard, { refundPayMoney: '16' }, undefined],
])('the first fault, case %#', (params, part, fault) => {
  expect(firstFault({ ...filled, ...part }, formVariant(params))).toBe(fault);
});

test.each(['0', '0.00', '-5', '1.2.3', '1.234', '1e0', ' '])('"%s" is no amount', (text) => {
  // The name is emptied too, which shows that the amount is checked first. '1e0' would count as 1
  // for `Number`, and ' ' is not empty, so it is the pattern that turns both away.
  const draft = { ...filled, refundPayMoney: text, applyUserName: '' };
  expect(firstFault(draft, formVariant(withTrip))).toBe('请输入退款金额');
});

// With a trip, '200' is replaced by the fare, '2'; for a described ride '16.01' is cleared
// instead.
test.each([
  [withTrip, '200', '2'],
  [byCard, '16.01', ''],
])('an amount above the cap is put right, and not filed: %#', async (params, typed, left) => {
  const { submit, drawn, seen, sent } = await open(params, { refundPayMoney: typed });
  await submit();
  expect(drawn.refundPayMoney).toBe(left);
  expect(seen).toEqual(['退款金额不能大于支付金额']);
  expect(sent(APPLY)).toEqual([]);
});

test('the tap that leaves too high an amount does not file the one put in its place', async () => {
  const { gateway, steps, submit, sent } = await open(withTrip, { refundPayMoney: '200' });
  gateway.next(APPLY, { code: '9000' });
  // Stands for the blur that the tap on the submit button causes just before its own press.
  steps.capAmount();
  await submit();
  expect(sent(APPLY)).toEqual([]);
  // Once this time has passed, a fresh tap files the corrected amount.
  await after(500);
  await submit();
  expect(sent(APPLY)).toHaveLength(1);
});
