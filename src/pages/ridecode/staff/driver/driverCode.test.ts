/*
 * Runs `driverCode` against a scripted gateway on fake time and checks what it draws and what it
 * asks for. Each test queues answers, opens the code and then moves the clock, so the order of
 * queued answers and the elapsed milliseconds together decide which request gets which answer.
 */
import { store } from '@/app/store';
import { currentLayers } from '@/components/overlay/layers';

import { visitForTest } from '../visitForTest';

import { driverCode, nothingYet } from './driverCode';

const CODE = '/oa/card/getAPPDriverQrcode';
const EVENT = '/ewm-ticket/zd/getSingInData';

const code = (qrcode: string) => ({ data: { qrcode } });
/**
 * The async form also lets promises run between timers, so even 0 ms brings in answers that have
 * no delay.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const dialogs = () => currentLayers().filter(({ label }) => label !== undefined).length;

const visitCode = () => visitForTest(driverCode, nothingYet);
let visit: ReturnType<typeof visitCode>;

async function open() {
  visit.code.open();
  await settle();
}

beforeEach(async () => {
  jest.useFakeTimers();
  await store.save('token', 't-1003-1');
  await store.save('userId', 1003);
  visit = visitCode();
});
afterEach(() => {
  visit.code.close();
  jest.useRealTimers();
});

test('a new code each minute, and between them what came of it', async () => {
  visit.gateway.next(CODE, code('01'), code('02'));
  await open();
  expect(visit.view()).toMatchObject({ qrCode: '01', signInInfo: { signInType: 1 } });
  // Events are asked for at 0, 15, 30 and 45 s, which makes four by now; the next code is due at
  // 60 s.
  await settle(59_000);
  expect(visit.asked(EVENT)).toHaveLength(4);
  await settle(1000);
  expect(visit.view().qrCode).toBe('02');
  expect(visit.asked(CODE)).toEqual([{ codeType: 1 }, { codeType: 1 }]);
});

test('nothing of the other tab shows, however late it comes', async () => {
  // '0A' is requested at 60 s for tab 1 and would arrive at 63 s, after the tab has changed. '02'
  // answers the request that `choose` makes.
  visit.gateway.next(CODE, code('01'), { ...code('0A'), delay: 3000 }, code('02'));
  await open();
  visit.gateway.next(EVENT, { delay: 5000 });
  await settle(60_000);
  visit.code.choose(2);
  expect(visit.view()).toMatchObject({ tabType: 2, qrCode: undefined, signInInfo: undefined });
  await settle(10_000);
  expect(visit.view()).toMatchObject({ qrCode: '02', signInInfo: { signInType: 2 } });
});

test('a failure leaves the code that is held; without one it is told until the next code', async () => {
  await open();
  const { qrCode } = visit.view();
  visit.gateway.next(CODE, { code: '500' }, { code: '500' });
  await settle(60_000);
  expect(visit.view()).toMatchObject({ qrCode, iserr: true });
  visit.code.refresh();
  // Refreshing drops the held code at once but leaves `iserr` as the first failure set it.
  expect(visit.view()).toMatchObject({ qrCode: undefined, iserr: true });
  await settle(60_000);
  expect(visit.view().iserr).toBe(false);
});

test('progress covers the screen while there is no code, and never a code', async () => {
  visit.gateway.next(CODE, { delay: 1000 });
  visit.code.open();
  await settle(500);
  expect(dialogs()).toBe(1);
  await settle(500);
  expect(dialogs()).toBe(0);
  visit.gateway.next(CODE, { delay: 2000 });
  // The clock now stands at 61 s: the second code, requested at 60 s, is still under way until 62
  // s.
  await settle(60_000);
  expect(dialogs()).toBe(0);
});

test('nothing goes on after the screen has closed', async () => {
  visit.gateway.always(CODE, { delay: 2000 });
  await open();
  await settle(60_000);
  visit.code.close();
  const before = visit.gateway.requests.length;
  await settle(120_000);
  expect(visit.gateway.requests).toHaveLength(before);
  expect(jest.getTimerCount()).toBe(0);
});
