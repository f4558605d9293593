/*
 * Runs the metro and district signing steps, and the questions the hub asks, against a scripted
 * phone. page() opens a fresh screen with a stored session, phone.answer sets what a native method
 * replies, and answered() lets the chain of replies run through. Each test sets its replies before
 * it starts the step. The outcome is then read from what was drawn, shown, sent or told.
 */
import { eventBus } from '@/app/eventBus';
import { after, screenForTest } from '@/app/screenForTest';
import { store } from '@/app/store';
import { phone } from '@/platform/standIn/phone';

import { askMetro, hubCalls } from '../hub/hubCalls';

import { districtSteps } from './districtSteps';
import { metroSteps } from './metroSteps';

jest.mock('@/platform/os', () => ({ OS: 'android' }));
jest.mock('@/platform/device', () => ({ device: { uniqueId: async () => 'phone-1' } }));

const TOKEN = '/getXiwanToken';

/** Each of the phone's answers takes a moment. */
async function answered() {
  // Five short waits rather than one long one: a call that starts only after the reply to the one
  // before it still gets its turn.
  for (let step = 0; step < 5; step++) await after(10);
}

async function page() {
  const world = await screenForTest();
  await store.save('xiwanTkInfo', { token: 'x', xiwanUserId: 'X' });
  const draw = jest.fn();
  // Merges the draws in order, later fields over earlier ones: after { isSigned: true } and then {
  // isSigned: false } this gives false. It is undefined when no draw has told it.
  const isSigned = () => Object.assign({}, ...draw.mock.calls.flat()).isSigned as unknown;
  return { ...world, draw, isSigned };
}

// The state counts as unsigned both as the text "0" and as the number 0, and so does an empty
// list.
it.each([
  ['[{"signState":"0"}]', false],
  ['[{"signState":0}]', false],
  ['[]', false],
  ['[{"signState":2}]', true],
])('reads the metro channels %s as signed: %s', async (data, expected) => {
  const { screen, draw, isSigned } = await page();
  phone.answer('CGDTMoudle', 'getAllPayChannelList', { code: '9000', data });
  metroSteps(screen, draw).open();
  await answered();
  expect(isSigned()).toBe(expected);
});

it('frees the button of an SDK signing that never answers when the rider is back', async () => {
  const { screen, draw } = await page();
  // This promise never settles, so nothing but the event below can end sign().
  phone.answer('CGDTMoudle', 'signPayChannel', () => new Promise(() => {}));
  const unlocked = jest.fn();
  void metroSteps(screen, draw).sign().then(unlocked);
  await answered();
  expect(unlocked).not.toHaveBeenCalled();
  eventBus.emit('upDateTimeOut');
  await after();
  expect(unlocked).toHaveBeenCalled();
});

it('shows a cancelled district channel as unsigned even when it cannot be read again', async () => {
  const { screen, draw, isSigned, sent, shown } = await page();
  phone.answer('XiwanBusModule', 'unSignPayChannel', { status: 0 });
  phone.answer('XiwanBusModule', 'getSignPayInfo', { status: '40003' });
  void districtSteps(screen, draw).cancel();
  await answered();
  // The failed read must neither undo the cancelled state nor start a renewal of the session, so
  // no token is asked for.
  expect([isSigned(), shown(), sent(TOKEN)]).toEqual([false, [], []]);
});

it('the hub renews an expired district session once', async () => {
  const { screen, sent, seen } = await page();
  phone.answer('XiwanBusModule', 'getSignPayInfo', { status: '40003', errorText: '登录过期' });
  const channels = hubCalls(screen).askDistrict();
  await answered();
  // One token request, carrying the device id mocked above, and one message. The new session is
  // stored, yet the channels still come out undefined.
  expect([sent(TOKEN), seen]).toEqual([[{ udid: 'phone-1' }], ['登录过期']]);
  expect(await store.get('xiwanTkInfo')).toEqual({ token: 'x-1001', xiwanUserId: 'X1001' });
  expect(await channels).toBeUndefined();
});

// A metro code that is not open is a known answer, an empty list. A failed query is undefined, so
// the two stay distinguishable.
it.each([
  [{ code: '9000', IsOpened: false }, []],
  [{ code: '5000', IsOpened: false, s1: '系统繁忙' }, undefined],
])('takes the metro’s answer %j for %j', async (status, channels) => {
  await page();
  phone.answer('CGDTMoudle', 'queryQrCodeStatus', status);
  const asking = askMetro();
  await answered();
  expect(await asking).toEqual(channels);
});
