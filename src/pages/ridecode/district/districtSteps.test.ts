/*
 * Runs districtSteps against a scripted SDK and gateway under fake timers. The helper open sets
 * the SDK's answers and starts the steps, settle lets promises and timers run on, and view gathers
 * the drawn changes. Before each test a session is kept and the screen is in front, so a test
 * about an unknown rider first deletes xiwanTkInfo.
 */
import { store } from '@/app/store';
import { CodeScreen } from '@/codes/CodeScreen';
import { toastUtil } from '@/components/overlay/toast';
import type { DistrictCardSdk, DistrictCode } from '@/platform/districtCard/DistrictCardSdk';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { districtSteps, nothingYet, type DistrictView } from './districtSteps';

const TOKEN = '/ewm-card/xiwan-call/v1/getXiwanToken';
const MINUTE = 60_000;
const OFFLINE = '网络开小差了，请稍后再试';

const message = jest.spyOn(toastUtil, 'message').mockReturnValue();

const code = { status: '0', qrInfo: 'XW1' };
const expired = { status: '40003' };
const kept = { token: 'x-old', xiwanUserId: 'X1' };

let gateway: Gateway;
let view: DistrictView;
let district: ReturnType<typeof districtSteps>;
/** The SDK's answers: the last one stays. */
let answers: DistrictCode[];
/**
 * With [expired, code] the first call gets expired and each later one gets code.
 */
const getQRBitmap = jest.fn((done: (answer: DistrictCode) => void) =>
  done(answers.length > 1 ? answers.shift()! : answers[0]!),
);
/** The token handed over, and whether the phone already kept it. */
const setUserInfo = jest.fn((token: string, done: (answer: 'success') => void) => {
  // Stays silent unless the store holds the same token, so a renewal that handed it over before
  // saving it would not get its 'success'.
  void store.get('xiwanTkInfo').then((session) => session?.token === token && done('success'));
});
const SignPayChannel = jest.fn((_: string, done: (answer: DistrictCode) => void) =>
  done({ status: '0' }),
);

const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const tokens = () => gateway.requests.filter(({ path }) => path === TOKEN);

async function open(...scripted: DistrictCode[]) {
  answers = scripted;
  district.open();
  await settle();
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
  await store.save('xiwanTkInfo', kept);
  view = nothingYet;
  const screen = new CodeScreen();
  // A refusal is told only while the screen is in front.
  screen.enter();
  const sdk = { getQRBitmap, setUserInfo, SignPayChannel } as Partial<DistrictCardSdk>;
  const draw = (change: Partial<DistrictView>) => (view = { ...view, ...change });
  district = districtSteps(sdk as DistrictCardSdk, screen, draw);
});

afterEach(() => {
  district.close();
  jest.useRealTimers();
});

// The status comes as the number 1 in one row and as text in the others; both have to count. The
// two refusals leave the view untouched and only tell.
it.each([
  ['a code', code, { step: 'code', qrInfo: 'XW1' }, []],
  ['an unsigned channel', { status: 1 }, { step: 'unsigned' }, []],
  ['an unpaid ride', { status: '9877' }, { step: 'unpaid' }, []],
  ['a refusal', { status: '500', errorText: '系统繁忙' }, nothingYet, ['系统繁忙']],
  ['a silent refusal', { status: '500' }, nothingYet, [OFFLINE]],
])('shows what follows from %s', async (_, answer, expected, told) => {
  await open(answer);
  expect(view).toEqual(expected);
  expect(message.mock.calls.flat()).toEqual(told);
  expect(tokens()).toEqual([]);
});

it('keeps the code on view while an expired session is replaced', async () => {
  // The code comes at once and expired a minute later. The renewal then asks again straight away
  // and gets 500, which draws nothing, so XW1 stays.
  await open(code, expired, { status: '500' });
  await settle(MINUTE);
  expect(tokens()).toHaveLength(1);
  expect(view).toEqual({ step: 'code', qrInfo: 'XW1' });
});

it('replaces an expired session, and asks on in one rhythm', async () => {
  await open(expired, code);
  expect(setUserInfo.mock.calls.map(([token]) => token)).toEqual(['x-1001']);
  expect(await store.get('xiwanTkInfo')).toEqual({ token: 'x-1001', xiwanUserId: 'X1001' });
  expect(view.qrInfo).toBe('XW1');
  // The rhythm was started twice by now, before and after the renewal. Were both still running,
  // three minutes would bring 6 calls instead of 3.
  getQRBitmap.mockClear();
  await settle(3 * MINUTE);
  expect(getQRBitmap).toHaveBeenCalledTimes(3);
});

it('tells when a fresh session is refused, and tries again a minute later', async () => {
  await store.delete('xiwanTkInfo');
  // The session has just been granted, so expired is told and not answered with another renewal,
  // which could go on without end.
  await open(expired);
  expect(message.mock.calls).toEqual([[OFFLINE]]);
  expect(tokens()).toHaveLength(1);
  // The refusal used up the mark of the fresh session, so the next expired may renew again: that
  // is the second token, and code follows.
  answers = [expired, code];
  await settle(MINUTE);
  expect(tokens()).toHaveLength(2);
  expect(view.step).toBe('code');
});

it.each([
  ['its reason', '{"msg":"请先实名"}', [['请先实名']]],
  ['nothing that can’t be read', 'oops', []],
])('tells of a refused rider %s', async (_, text, told) => {
  await store.delete('xiwanTkInfo');
  gateway.next(TOKEN, { data: { code: '500', message: text } });
  await open(code);
  expect(message.mock.calls).toEqual(told);
  expect(getQRBitmap).not.toHaveBeenCalled();
  expect(await store.get('xiwanTkInfo')).toBeNull();
});

it('asks for a refused session again only when the rider does', async () => {
  await store.delete('xiwanTkInfo');
  // One dropped answer is for open and one for the first refresh. No session was granted, so no
  // rhythm runs and three minutes add no request.
  gateway.next(TOKEN, { dropped: true }, { dropped: true });
  await open(code);
  district.refresh();
  await settle(3 * MINUTE);
  expect(tokens()).toHaveLength(2);
  expect(getQRBitmap).not.toHaveBeenCalled();

  // This request is granted: one code at once and one after a minute make 2 calls.
  district.refresh();
  await settle(MINUTE);
  expect(view.step).toBe('code');
  expect(getQRBitmap).toHaveBeenCalledTimes(2);
});

it('waits for a new code after the signing', async () => {
  await open(code, { status: '1' });
  district.refresh();
  await settle();
  // The SDK leaves this call unanswered, so the view holds what sign itself has drawn, without the
  // old XW1.
  getQRBitmap.mockImplementationOnce(() => {});
  district.sign();
  await settle();
  expect(SignPayChannel.mock.lastCall?.[0]).toBe('Z001');
  expect(view).toEqual({ step: 'code', qrInfo: undefined });
});

it('keeps nothing that comes after the rider has left', async () => {
  await store.delete('xiwanTkInfo');
  // The token arrives after 1000 ms, when close has already ended the sessions.
  gateway.next(TOKEN, { delay: 1000 });
  await open(code);
  district.close();
  await settle(5 * MINUTE);
  expect(await store.get('xiwanTkInfo')).toBeNull();
  expect(setUserInfo).not.toHaveBeenCalled();
});
