/*
 * Runs the steps with a spied SDK, a scripted pay app and an event that stands for the rider's
 * return. A test sets what the SDK and WeChat answer, lets time pass, and compares the toasts, the
 * progress box, the drawn state or the stored `QYSignWX` mark.
 */
import { eventBus } from '@/app/eventBus';
import { after, screenForTest } from '@/app/screenForTest';
import { store } from '@/app/store';
import { QiyuanTools } from '@/platform/QiyuanTools';

import { qiyuanSteps } from './qiyuanSteps';
import type { SignView } from './SignSteps';

jest.mock('@/platform/os', () => ({ OS: 'android' }));

const TROUBLE = '网络异常，请稍后再试';
const channel = (signType: string) => ({ channelsInfo: [{ signType }] });

async function page(os: 'android' | 'ios' = 'android') {
  const world = await screenForTest();
  // Removed first, so that a mark found later comes from this test's own signing.
  await store.delete('QYSignWX');
  jest.spyOn(QiyuanTools, 'initSDK').mockReturnValue();
  // The channel reads as signed unless a test says otherwise.
  const channels = jest.spyOn(QiyuanTools, 'getPayChannel_QY').mockResolvedValue(channel('1'));
  const paySign = jest.spyOn(QiyuanTools, 'paySign').mockResolvedValue({ signParameter: 'c' });
  const view: SignView = {};
  const steps = qiyuanSteps(world.screen, (change) => void Object.assign(view, change), os);
  async function signAndReturn() {
    void steps.sign();
    await after();
    // Plays the return to the app, from which the five seconds to the check are counted.
    eventBus.emit('upDateTimeOut');
    await after();
  }
  return { ...world, steps, view, channels, paySign, signAndReturn };
}

// The number is how often the channels are asked for: twice after '0015', once after an answer
// that merely lacks them.
it.each([
  ['0015', 2],
  [{}, 1],
  [null, 1],
] as const)('calls the channel unsigned after the answer %j', async (answer, asked) => {
  const { steps, channels, view } = await page();
  channels.mockResolvedValue(answer);
  steps.open();
  await after();
  expect([channels.mock.calls.length, view.isSigned]).toEqual([asked, false]);
});

it('on iOS waits for no result, and checks five seconds after the return', async () => {
  const { steps, seen, shown } = await page('ios');
  void steps.sign();
  // A whole minute without a return must show no box.
  await after(60_000);
  expect(shown()).toEqual([]);
  eventBus.emit('upDateTimeOut');
  await after(4999);
  expect([shown(), seen]).toEqual([['签约中'], []]);
  await after(1);
  expect([shown(), seen, await store.get('QYSignWX')]).toEqual([[], ['签约成功', 'back'], true]);
});

it('marks a signing that only the later refresh sees', async () => {
  const { signAndReturn, payAppSays, channels, view, seen, shown } = await page();
  // Only the first question, the check at 5 seconds, finds nothing signed. The reading at 8
  // seconds gets the usual answer, so the mark is set although the rider has already seen the
  // trouble toast.
  channels.mockResolvedValueOnce(channel(''));
  await signAndReturn();
  await payAppSays('done');
  await after(5000);
  await after(3000);
  expect([shown(), seen]).toEqual([[], [TROUBLE, 'updataSign']]);
  expect([view.isSigned, await store.get('QYSignWX')]).toEqual([true, true]);
});

it('checks nothing after WeChat or the SDK has failed', async () => {
  const { signAndReturn, payAppSays, paySign, channels, seen, shown } = await page();
  await signAndReturn();
  await payAppSays('refused', { errStr: '用户取消' });
  await signAndReturn();
  await payAppSays('unclear', null);
  paySign.mockRejectedValue(new Error('x'));
  await signAndReturn();
  // Nine seconds go past both the check at 5 and the refresh at 8, so an empty list of calls shows
  // that neither has asked the SDK.
  await after(9000);
  expect([channels.mock.calls, shown(), seen]).toEqual([
    [],
    [],
    ['开通失败用户取消', '开通失败', TROUBLE],
  ]);
});
