/*
 * Checks when `qiyuanSession` uses the stored session again, fetches another or keeps nothing. The
 * SDK is mocked and accepts the session unless a test makes it refuse, and the gateway plays the
 * server, answering with `fetched` by default. The clock stands at 30 June 2025, from which the
 * ages are counted.
 */
import { store } from '@/app/store';
import { QiyuanTools } from '@/platform/QiyuanTools';

import { connectGateway, type Gateway } from '../../gateway/createGateway';

import { qiyuanSession, storedSession } from './qiyuanSession';

jest.mock('@/platform/QiyuanTools', () => ({
  QiyuanTools: { initSDK: jest.fn(), getPayChannel_QY: jest.fn() },
}));

const { initSDK, getPayChannel_QY } = jest.mocked(QiyuanTools);
const phone = '13800000001';
const merchant = '92834609';
const kept = { codePlatform: 'P0', issureCode: 'I0', token: 'q-old', qiyuanUserId: 'Q0' };
const fetched = { codePlatform: 'P1', issureCode: 'I1', token: 'q-1001', qiyuanUserId: 'Q1001' };

let gateway: Gateway;
const open = (isCurrent = true) => qiyuanSession().open(() => isCurrent);

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2025, 5, 30, 12) });
  jest.clearAllMocks();
  getPayChannel_QY.mockResolvedValue({ channelsInfo: [] });
  gateway = connectGateway();
  await store.save('token', 't-1001-1');
  await store.save('userInfo', { id: 1001, loginName: phone });
  await store.save('QYData', JSON.stringify({ data: kept }));
  await store.save('nowFormat', '2025-06-30');
});
afterEach(() => jest.useRealTimers());

// Ages are whole days and must stay below 25: 6 June gives 24, 5 June gives 25. 1 August gives
// -32, which is below as well.
it.each([
  ['24 days old is used again', '2025-06-06', kept],
  ['25 days old is replaced', '2025-06-05', fetched],
  ['from a clock that was ahead is used again', '2025-08-01', kept],
  ['of an unknown day is replaced', '', fetched],
])('a session %s', async (_, day, session) => {
  await store.save('nowFormat', day);
  expect((await open()).session).toEqual(session);
  expect(initSDK.mock.calls).toEqual([[phone, session.qiyuanUserId, merchant, session.token]]);
  expect(await storedSession()).toEqual(session);
  // Using a session again leaves its day alone, so its age runs from the fetch and not from the
  // last use.
  expect(await store.get('nowFormat')).toBe(session === kept ? day : '2025-06-30');
});

it('is renewed when the SDK refuses it, once in a visit', async () => {
  getPayChannel_QY.mockResolvedValue('0015');
  const visit = qiyuanSession();
  expect(await visit.open(() => true)).toEqual({ session: fetched, channels: '0015' });
  // The visit's one renewal is spent, so the refusal is returned as it is. The session fetched a
  // moment ago is read from the store, without a second request.
  await visit.open(() => true);
  expect(gateway.requests).toHaveLength(1);
});

it.each([
  ['a refusal', { code: '500', message: '系统繁忙' }, '系统繁忙'],
  ['a session without a token', { data: { codePlatform: 'P1' } }, ''],
])('nothing is kept of %s', async (_, answer, message) => {
  await store.delete('QYData');
  gateway.next('/ewm-card/qiyuan-call/v1/getQiyuanToken', answer);
  await expect(open()).rejects.toThrow(message);
  // `fetchSession` throws before it saves, and so before the SDK is started.
  expect(await storedSession()).toBeUndefined();
  expect(initSDK).not.toHaveBeenCalled();
});

it('nothing is kept that came after the screen had closed', async () => {
  await store.delete('QYData');
  // Only the saving depends on `isCurrent`; the fetched session is still handed to the SDK and
  // returned.
  await open(false);
  expect(await storedSession()).toBeUndefined();
});

it('a whole session counts, whatever the answer’s code', async () => {
  await store.delete('QYData');
  // The token alone decides whether an answer is a session; its code is not read.
  gateway.next('/ewm-card/qiyuan-call/v1/getQiyuanToken', { code: '200', data: fetched });
  expect((await open()).session).toEqual(fetched);
});
