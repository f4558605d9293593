/*
 * Runs the gateway in-process, mostly through its `fetch`, and checks sessions, refusals, scripted
 * answers, aborts and uploads. Each test creates its own gateway, so sessions, faults and scripted
 * answers do not carry over. `post` wraps the data in a valid envelope and flattens the HTTP
 * status and the JSON answer into one object for matching.
 */
import { createGateway } from './createGateway';

/**
 * Meets the four field rules of `openEnvelope`; the refusal cases below break them one at a time.
 */
const envelope = {
  version: '1.0.0',
  cityCode: '3000',
  appCode: 'hc-bus',
  actionId: '25-01-02_08-05-09__59nullA1B2',
};

const LOGIN = { loginName: '13800000001', userPass: 'abc123' };

type Gateway = ReturnType<typeof createGateway>;

async function post(gateway: Gateway, path: string, data?: unknown, token?: string) {
  const answer = await gateway.fetch(`http://localhost/gateway${path}`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json;charset=UTF-8',
      ...(token && { authToken: token, systemId: '100002' }),
    },
    body: JSON.stringify({ ...envelope, data }),
  });
  // An answer without a body, such as a bare 502, is parsed as an empty object and leaves just the
  // status.
  return { status: answer.status, ...JSON.parse((await answer.text()) || '{}') };
}

// The gateway warns on the console at each fault, and several tests cause faults on purpose.
beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue());

test('a login opens a session that later calls carry', async () => {
  const gateway = createGateway();
  const { data } = await post(gateway, '/auth/auth/loginByPassword', LOGIN);
  expect(await post(gateway, '/auth/auth/user/getUser', { id: 1001 }, data.token)).toMatchObject({
    code: '9000',
    data: { tblUsers: { id: 1001, loginName: '13800000001', isTrue: '1' } },
  });
});

// The same path answers 9000 without a token and 1003 with a stale one: a bad session is refused
// even where none is needed. Code 1000 is for a path that needs a login and got no token.
test('sessions end with "1003", and a rider’s own records need one', async () => {
  const gateway = createGateway();
  const news = '/universal/user/v1/upgrade-version';
  expect(await post(gateway, news, {}, 'stale')).toMatchObject({ code: '1003' });
  expect(await post(gateway, news, {})).toMatchObject({ code: '9000' });
  expect(await post(gateway, '/universal/user/v2/getCollection')).toMatchObject({ code: '1000' });
});

test('an unknown path is named in the message and counts as a fault', async () => {
  const gateway = createGateway();
  const answer = await post(gateway, '/market//market/nothing');
  // The double slash survives in the message, since just the leading `/gateway` is cut off.
  expect(answer).toMatchObject({ code: '4404', message: '没有这个接口：/market//market/nothing' });
  expect(gateway.faults).toEqual([answer.message]);
});

// Each row spoils one part of a good request and gives the words expected at the end of the
// message. The value is quoted as JSON, hence "1" in quotation marks and a bare null.
test.each<[string, RequestInit, string]>([
  ['another method', { method: 'PUT' }, 'PUT'],
  [
    'another type of body',
    { headers: { 'Content-Type': 'text/plain' } },
    'Content-Type text/plain',
  ],
  ['a session without its system', { headers: { authToken: 't-1001-1' } }, 'systemId'],
  ['a body that is no JSON', { body: 'data=1' }, 'JSON'],
  ['a foreign city', { body: JSON.stringify({ ...envelope, cityCode: '1' }) }, 'cityCode "1"'],
  ['no action id', { body: JSON.stringify({ ...envelope, actionId: null }) }, 'actionId null'],
])('%s is refused by name', async (_, change, what) => {
  const gateway = createGateway();
  const answer = await gateway.fetch('/gateway/auth/auth/getCode', {
    method: 'POST',
    body: JSON.stringify(envelope),
    ...change,
    headers: { 'Content-Type': 'application/json', ...change.headers },
  });
  expect(await answer.json()).toMatchObject({ code: '4400', message: `请求格式错误：${what}` });
  expect(gateway.faults).toHaveLength(1);
});

test('a test sets the next answers of a path, then the usual ones come again', async () => {
  const gateway = createGateway();
  const path = '/universal/user/v1/upgrade-version';
  gateway.next(path, { data: { apkAddress: 'a' } }, { code: '5', message: 'no' }, { status: 502 });
  // A second `next` adds to the queue and does not replace it, so this is the fourth answer.
  gateway.next(path, { dropped: true });

  expect(await post(gateway, path)).toMatchObject({ code: '9000', data: { apkAddress: 'a' } });
  expect(await post(gateway, path)).toMatchObject({ code: '5', message: 'no' });
  expect(await post(gateway, path)).toMatchObject({ status: 502 });
  await expect(post(gateway, path)).rejects.toThrow();
  expect(await post(gateway, path, { version: '1' })).toMatchObject({ code: '9000', data: {} });
  // Five entries, because a request is recorded before its scripted answer is played: the failed
  // and the dropped ones count too.
  expect(gateway.requests.map((request) => request.path)).toEqual(Array(5).fill(path));
  expect(gateway.requests.at(-1)?.data).toEqual({ version: '1' });
});

test('a late answer reaches nobody who has given up', async () => {
  const gateway = createGateway();
  // The delay is a full minute, so the test can finish in time just because aborting rejects at
  // once.
  gateway.next('/auth/auth/getCode', { delay: 60_000 });
  const abort = new AbortController();
  const answer = gateway.fetch('/gateway/auth/auth/getCode', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(envelope),
    signal: abort.signal,
  });
  abort.abort();
  await expect(answer).rejects.toThrow('Aborted');
});

test('a logged-in rider’s file comes back byte for byte', async () => {
  const gateway = createGateway();
  // Holds bytes above 127, line breaks and trailing dashes: whatever a text decoder or a careless
  // search for the boundary would damage.
  const content = '\x89PNG\r\n\r\n\xff--';
  const form = `--B\r\nContent-Disposition: form-data; name="file"; filename="a,b.png"\r\n\r\n${content}\r\n--B--\r\n`;
  const upload = async (session = {}) => {
    // Calls `handle` directly to pass raw bytes, so the header names must already be in lower
    // case. Latin-1 turns each character into exactly one byte.
    const { body } = await gateway.handle({
      method: 'POST',
      path: '/gateway/universal/user/v1/uploadImage',
      query: new URLSearchParams(),
      headers: { 'content-type': 'multipart/form-data; boundary=B', ...session },
      body: form,
      bytes: Buffer.from(form, 'latin1'),
    });
    return JSON.parse(String(body));
  };
  expect(await upload()).toMatchObject({ code: '1000' });
  const { data: fileName } = await upload({ authtoken: 't-1001-1', systemid: '100002' });
  expect(fileName).not.toContain(',');
  const { data } = await post(gateway, '/universal/user/v1/downloadPicture', { fileName });
  // `atob` gives one character per byte, so the result compares directly with `content`.
  expect(atob(data)).toBe(content);
});
