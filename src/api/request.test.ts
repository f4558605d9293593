/*
 * Checks `apiRequest` and `apiRequestRaw` from the call down to `fetch`: what is sent, which
 * answers complete or fail, what the rider is told and when the session ends. `fetch` is a mock,
 * storage is a map in memory, and toasts and navigation are spies that do nothing. Before each
 * test the session is set to token "t-1" and user 1001 and the server answers "9000"; a test then
 * changes the answer or the session, makes its call and looks at the mocks and the store.
 */
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { apiRequest, apiRequestRaw, type CallOptions } from './request';

jest.mock('@/platform/serverOrigin', () => ({ serverOrigin: () => 'https://city.example' }));
jest.mock('@/platform/storage', () => {
  // Created inside the factory because Jest hoists `jest.mock` above the imports, where a variable
  // of this file would not be set yet.
  const values = new Map<string, string>();
  return {
    storage: {
      get: async (key: string) => values.get(key) ?? null,
      set: async (key: string, text: string) => void values.set(key, text),
      remove: async (key: string) => void values.delete(key),
    },
  };
});

/**
 * The double slash has to arrive as it stands: the first test compares the whole address.
 */
const ADDRESS = 'https://city.example/gateway/ewm-card//user/v1/x';
const OFFLINE = '网络开小差了，请稍后再试';

const server = jest.fn<Promise<Partial<Response>>, [string, RequestInit]>();
const toast = jest.spyOn(toastUtil, 'fail').mockReturnValue();
const reason = jest.spyOn(toastUtil, 'reason').mockReturnValue(undefined);
const open = jest.spyOn(routerHelper, 'navigateForAPI').mockReturnValue();

/**
 * A string goes out unchanged, so a test can send text that is no JSON; anything else is
 * serialised. A status of 300 or more makes `ok` false.
 */
function answerWith(answer: unknown, status = 200): void {
  const text = typeof answer === 'string' ? answer : JSON.stringify(answer);
  server.mockResolvedValue({ ok: status < 300, status, text: async () => text });
}

/** What the server got in the newest call. */
function received() {
  const [address, { headers, body }] = server.mock.lastCall!;
  return {
    address,
    headers: headers as Record<string, string>,
    body: JSON.parse(body as string) as { actionId: string; data?: unknown },
  };
}

beforeEach(async () => {
  // Forgets the recorded calls but keeps the return values of the spies above. A reset would drop
  // those too.
  jest.clearAllMocks();
  globalThis.fetch = server as unknown as typeof fetch;
  jest.spyOn(console, 'warn').mockReturnValue();
  await store.save('token', 't-1');
  await store.save('userId', 1001);
  await store.delete('custoToken');
  answerWith({ code: '9000' });
});

// Some tests switch to fake timers; left on, they would hold up timers in the tests after them.
afterEach(() => jest.useRealTimers());

describe('what the server gets', () => {
  it('is the body in its envelope, with the session', async () => {
    // Months count from 0 and the time is local, so this is 5 January, 07:03:09, which `actionId`
    // must begin with.
    jest.useFakeTimers({ now: new Date(2026, 0, 5, 7, 3, 9) });
    await apiRequest.post(ADDRESS, { cardNo: 'W1' });
    const { address, headers, body } = received();
    expect(address).toBe(ADDRESS);
    expect(headers).toEqual({
      'Content-Type': 'application/json;charset=UTF-8',
      authToken: 't-1',
      systemId: '100002',
    });
    expect(body).toEqual({
      version: '1.0.0',
      cityCode: '3000',
      appCode: 'hc-bus',
      actionId: expect.stringMatching(/^26-01-05_07-03-09__391001[0-9A-F]{4}$/),
      data: { cardNo: 'W1' },
    });
  });

  it('names nobody before the login, and no data without a body', async () => {
    await store.delete('token');
    await store.delete('userId');
    await apiRequest.post(ADDRESS);
    expect(Object.keys(received().headers)).toEqual(['Content-Type']);
    // The user's id stands right before the four hex digits: 1001 in the test above, the word
    // "null" here.
    expect(received().body.actionId).toMatch(/null[0-9A-F]{4}$/);
    expect(received().body).not.toHaveProperty('data');
  });

  it("carries a partner's token, and the session's while there is none", async () => {
    // A function, so the token is read anew for each call. While it is null, `systemId` falls back
    // to the session's as well: token and system have to change together.
    const headers = async () => ({ authToken: await store.get('custoToken'), systemId: '100004' });
    await apiRequest.post(ADDRESS, {}, { headers });
    expect(received().headers).toMatchObject({ authToken: 't-1', systemId: '100002' });
    await store.save('custoToken', 'c-1');
    await apiRequest.post(ADDRESS, {}, { headers });
    expect(received().headers).toMatchObject({ authToken: 'c-1', systemId: '100004' });
  });

  it('has a further header only when that has a value', async () => {
    await apiRequest.post(ADDRESS, {}, { headers: { userId: 1001 } });
    expect(received().headers).toMatchObject({ userId: '1001', authToken: 't-1' });
    // A null must leave the header out, not send the text "null".
    await apiRequest.post(ADDRESS, {}, { headers: { userId: null } });
    expect(received().headers).not.toHaveProperty('userId');
  });
});

describe('an answer', () => {
  it.each([
    { code: '9000', data: [1] },
    { code: '6006', message: '未绑定' },
  ])('completes: %j', async (answer) => {
    answerWith(answer);
    await expect(apiRequest.post(ADDRESS)).resolves.toEqual(answer);
    expect(toast).not.toHaveBeenCalled();
  });

  // "null" is valid JSON but no record, so it too comes back as plain text under an empty code.
  it.each(['<html>维护中</html>', '', 'null'])('completes without a code: %j', async (text) => {
    answerWith(text);
    await expect(apiRequest.post(ADDRESS)).resolves.toEqual({ code: '', data: text });
  });

  // The last column is the toast, or null for none. `quiet` silences "3112" but not "1005", and
  // "1205" is not told even without it.
  it.each<[unknown, CallOptions, string | null]>([
    [{ code: '3112', message: '有欠费' }, {}, '有欠费'],
    [{ code: '3112', message: '有欠费' }, { quiet: true }, null],
    [{ code: '1205', message: '有欠费' }, {}, null],
    [{ code: '3112', message: null }, {}, null],
    [{ message: '没有代码' }, {}, '没有代码'],
    [{ code: '1005', message: '请重新登录' }, { quiet: true }, '请重新登录'],
    [{ code: '1005', message: '' }, {}, null],
  ])('fails: %j %j', async (answer, options, told) => {
    answerWith(answer);
    const { code = '', message } = answer as { code?: string; message: string | null };
    await expect(apiRequest.post(ADDRESS, {}, options)).rejects.toMatchObject({
      code,
      message: message ?? '',
    });
    expect(toast.mock.calls).toEqual(told === null ? [] : [[told]]);
  });

  // `postNoMsg` still rejects, while the raw call resolves with the refusal. Neither ends the
  // session, even on "1003".
  it('is silent for callers that tell the rider themselves', async () => {
    const refusal = { code: '1003', message: '请重新登录' };
    answerWith(refusal);
    await expect(apiRequest.postNoMsg(ADDRESS)).rejects.toMatchObject(refusal);
    await expect(apiRequestRaw.post(ADDRESS)).resolves.toEqual(refusal);
    expect(toast).not.toHaveBeenCalled();
    expect(open).not.toHaveBeenCalled();
    expect(await store.get('token')).toBe('t-1');
  });
});

describe('a refused session', () => {
  const refused = { code: '1003', message: '请重新登录' };
  const updated = jest.fn();
  // Added once, while the tests are being collected; the outer `beforeEach` sets its count back to
  // zero for each test.
  eventBus.addListener('userUpdata', updated);

  beforeEach(() => answerWith(refused));

  it.each(['1000', '1003', '1005'])('ends on %s and asks for a new login', async (code) => {
    answerWith({ ...refused, code });
    await expect(apiRequest.post(ADDRESS)).rejects.toMatchObject({ code });
    expect(await store.get('token')).toBeNull();
    expect(await store.get('userId')).toBeNull();
    expect(updated).toHaveBeenCalledTimes(1);
    expect(open).toHaveBeenCalledWith('LoginPage');
    expect(toast).toHaveBeenCalledWith('请重新登录');
  });

  it('asks for a login when nobody was logged in', async () => {
    await store.delete('token');
    await expect(apiRequest.post(ADDRESS)).rejects.toMatchObject(refused);
    expect(open).toHaveBeenCalledWith('LoginPage');
    expect(updated).not.toHaveBeenCalled();
  });

  it('leaves the session that began while the answer was under way', async () => {
    // The call left with "t-1", and "t-2" is stored before the refusal arrives. Ending the session
    // on the code alone would log out a rider who has just logged in.
    server.mockImplementation(async () => {
      await store.save('token', 't-2');
      return { ok: true, text: async () => JSON.stringify(refused) };
    });
    await expect(apiRequest.post(ADDRESS)).rejects.toMatchObject(refused);
    expect(await store.get('token')).toBe('t-2');
    expect(open).not.toHaveBeenCalled();
    expect(toast).toHaveBeenCalledWith('请重新登录');
  });

  // The refusal concerns "c-1", which the caller passed, so "t-1" has to survive it.
  it("leaves the session when a partner's token was refused", async () => {
    const headers = { authToken: 'c-1', systemId: '100004' };
    await expect(apiRequest.post(ADDRESS, {}, { headers })).rejects.toMatchObject(refused);
    expect(await store.get('token')).toBe('t-1');
    expect(open).not.toHaveBeenCalled();
  });
});

describe('no answer', () => {
  const failure = { name: 'RequestFailure', code: '', message: OFFLINE };

  // The second case carries the success code "9000" in its body: the HTTP status 502 has to
  // outweigh it.
  it.each<[string, () => void]>([
    ['no connection', () => server.mockRejectedValue(new TypeError('Failed to fetch'))],
    ['an HTTP error', () => answerWith({ code: '9000' }, 502)],
  ])('fails: %s', async (_, fail) => {
    fail();
    await expect(apiRequest.post(ADDRESS, {}, { quiet: true })).rejects.toMatchObject(failure);
    // `quiet` does not silence a lost connection, so the first call is told. The three calls after
    // it add nothing, and the count stays at 1.
    expect(reason.mock.calls).toEqual([[{ message: OFFLINE }]]);
    await expect(apiRequest.post(ADDRESS, {}, { quietOffline: true })).rejects.toThrow(OFFLINE);
    await expect(apiRequest.postNoMsg(ADDRESS)).rejects.toThrow(OFFLINE);
    await expect(apiRequestRaw.post(ADDRESS)).rejects.toThrow(OFFLINE);
    expect(reason).toHaveBeenCalledTimes(1);
  });

  it.each<[number, CallOptions]>([
    [10_000, {}],
    [60_000, { timeout: 60_000 }],
  ])('is given up after %d ms', async (limit, options) => {
    jest.useFakeTimers();
    // This server never answers; its promise rejects only on abort, and with the signal instead of
    // an error. The caller must still get the usual `RequestFailure`.
    server.mockImplementation(
      (_, { signal }) =>
        new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(signal))),
    );
    const ended = jest.fn();
    // Not awaited, since the call can't end before the clock is moved below. `catch` is attached
    // at once so that the rejection is handled.
    apiRequest.post(ADDRESS, {}, options).catch(ended);
    // Pins the limit to the millisecond: by default nothing has ended at 9,999 ms, and the call
    // has failed at 10,000.
    await jest.advanceTimersByTimeAsync(limit - 1);
    expect(ended).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(ended).toHaveBeenCalledWith(expect.objectContaining(failure));
  });
});

it('takes an empty text in the place of the data for none', async () => {
  answerWith({ code: '9000', data: '' });
  await expect(apiRequest.post(ADDRESS)).resolves.toEqual({ code: '9000', data: null });
});
