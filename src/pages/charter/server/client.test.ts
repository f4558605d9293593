/*
 * Tests the charter client, its operations and the rider's id against a gateway that is connected
 * anew for each test. It covers how fields are encoded and sent, which answers fail, how long an
 * answer is waited for, and which stored ids count as none.
 */
import { store } from '@/app/store';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { dzFormEncode, dzFormPost, dzQueryPost } from './client';
import { addDZPassengerApi, getDZAliPay } from './operations';
import { riderId } from './riderId';

let gateway: Gateway;
let warn: jest.SpyInstance;
beforeEach(() => {
  gateway = connectGateway();
  // Keeps the output quiet and records what would be logged. Spying again on a method already
  // spied on gives the same spy, so its earlier calls must be cleared.
  warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  warn.mockClear();
});
// The timeout test switches to fake timers, which must not reach the tests after it.
afterEach(() => jest.useRealTimers());

// Empty members yield no pair, while 0, false and a blank do. A skipped array member leaves its
// index unused: of three ids with an empty second one, [0] and [2] are sent. A date is written as
// its local day, so 23:00 on 2 January stays 2025-01-02.
test.each([
  [{ a: '', b: undefined, c: null, d: 0, e: false, f: ' ', g: [], h: {} }, 'd=0&e=false&f=%20'],
  [
    { obj: { day: '2025-05-01 08:30', ids: ['a', '', 'c'] } },
    'obj[day]=2025-05-01%2008%3A30&obj[ids][0]=a&obj[ids][2]=c',
  ],
  [{ name: '港&=+', on: new Date(2025, 0, 2, 23) }, 'name=%E6%B8%AF%26%3D%2B&on=2025-01-02'],
])('the form of %j', (fields, form) => expect(dzFormEncode(fields)).toBe(form));

test('fields go in the address or in the body, and nothing of the session goes with them', async () => {
  // With a token in the store, the exact comparison of the headers shows that it isn't sent.
  await store.save('token', 'secret');
  const fetch = jest.spyOn(globalThis, 'fetch');
  await dzQueryPost('api/ywsj', { userid: 7 });
  await dzFormPost('api/jiagejisuan2', { carid: 1 });
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8' };
  expect(fetch.mock.calls.map(([to, sent]) => [to, sent?.body, sent?.headers])).toEqual([
    ['https://city.example/charter/api/ywsj?userid=7', undefined, headers],
    ['https://city.example/charter/api/jiagejisuan2', 'carid=1', headers],
  ]);
});

// Only status 200 is accepted, so 201 fails as well. The HTML text gets through the client as a
// plain string and is turned down by the operation, because it is no record.
test.each([{ status: 500 }, { status: 201 }, { dropped: true }, { text: '<html>' }])(
  '%j fails, and what the rider typed stays out of the log',
  async (answer) => {
    gateway.next('/charter/api/addpassenger', answer);
    const sent = addDZPassengerApi({ relation_id: 1, name: 'Lin', phone: '13900000000' });
    await expect(sent).rejects.toThrow('接口错误');
    expect(warn.mock.calls.join()).not.toMatch(/Lin|139/);
  },
);

test('an answer that never comes fails after a minute', async () => {
  jest.useFakeTimers();
  gateway.next('/charter/api/ywsj', { delay: 600_000 });
  const fail = jest.fn();
  // The rejection goes to a mock, so the test can see that it is still missing after 59 seconds
  // and there after 60.
  dzQueryPost('api/ywsj').catch(fail);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(fail).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(fail).toHaveBeenCalled();
});

// The digits alone are valid JSON. Parsed, they would become a number too large to be exact and
// lose their last places.
test('a payment text is never parsed', async () => {
  gateway.next('/charter/alipay/getOrderString', { text: '20250501000000000000001' });
  expect(await getDZAliPay({ orderid: 1 })).toBe('20250501000000000000001');
});

// The word "null" counts as missing, just like an absent or empty id.
test.each([undefined, '', 'null'])('the stored id %j is no rider', async (id) => {
  await store.save('userId', id);
  await expect(riderId()).rejects.toThrow('请先登录');
});
