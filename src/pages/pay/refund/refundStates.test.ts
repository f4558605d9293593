/*
 * Checks how an application's state turns into a label, a step, detail lines and the right to
 * withdraw.
 */
import { isOpenApplication } from '@/app/gates/openRefund';

import { canWithdraw, detailLines, refundStateOf } from './refundStates';

const application = { refundApplyNo: 'R1', money: 20, applyTime: '2025-01-02 08:00:00' };

// Null and 60 have no entry of their own and fall to the review state.
it.each([
  [0, '等待审核', true],
  ['0', '等待审核', true],
  [null, '审核中 ', false],
  [60, '审核中 ', false],
  ['90', '被驳回 ', false],
])('state %j reads "%s", and can be withdrawn: %s', (state, label, can) => {
  expect(refundStateOf({ ...application, state }).label).toBe(label);
  expect(canWithdraw({ ...application, state })).toBe(can);
});

it('shows all steps done for just the states that let a top-up through', () => {
  // Going by tens takes in unlisted states too: 70 must be open and not at step 3.
  for (let state = 0; state <= 140; state += 10)
    expect(refundStateOf({ ...application, state }).step === 3).toBe(!isOpenApplication({ state }));
});

it('tells what was paid out in state 40 only, and leaves a label alone without its value', () => {
  // The slice drops number, amount and time, which come first in any state.
  const lines = (state: number) => detailLines({ ...application, state, actualMoney: 0 }).slice(3);
  expect(lines(40)).toEqual(['退款金额：0元', '退款时间：', '退款原因：未填写']);
  expect(lines(50)).toEqual(['退款原因：未填写']);
});
