/*
 * Runs the list sources against a faked gateway and a mocked district handle, and checks requests,
 * paging, token renewal and the opening tab. In the load cases undefined means a failed load,
 * while an empty array means that no further rides exist. The list screen itself is not drawn.
 */
import { after, screenForTest } from '@/app/screenForTest';
import { store } from '@/app/store';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { homeBus, qiyuanBus, thirdCityBus } from './gatewaySources';
import type { RideSource } from './RideSource';
import { district } from './sdkSources';
import { firstShelf } from './sourcesOf';

const TRADES = '/ewm-card/user-account/v1/getTrades';
const QIYUAN = '/ewm-card/qiyuan-call/v1/qiyuanConsume';

async function load(source: RideSource, page = 1, isCurrent = true) {
  const loading = source.load(page, () => isCurrent);
  await after();
  return loading;
}

test('the requests name the days, the page and the city', async () => {
  const { sent } = await screenForTest();
  // Months count from 0, so this is 4 March, local time. Late in the evening a zone behind UTC
  // already has 5 March in UTC, which would show in endDate.
  jest.setSystemTime(new Date(2025, 2, 4, 23, 30));
  await load(homeBus, 2);
  await load(thirdCityBus(5));
  const days = { startDate: '20201201', endDate: '20250304' };
  expect(sent('/getTrades')).toEqual([{ ...days, payType: 0, page: { current: 2, size: 999 } }]);
  expect(sent('/getRecord')).toEqual([{ ...days, thirdType: 5, page: { current: 1, size: 999 } }]);
});

// All cases ask for page 2 at 999 rows a page. A total of 1000 leaves one row for it; a total of
// 999 ends with page 1, so the row sent is dropped. The last case answers with a full page of 999
// and still must give none.
test.each([
  ['within the total', homeBus, TRADES, { data: { total: 1000, list: [1] } }, [1]],
  ['beyond the total', homeBus, TRADES, { data: { total: 999, list: [1] } }, []],
  ['without data', homeBus, TRADES, { code: '9000' }, []],
  ['refused', homeBus, TRADES, { code: '5000' }, undefined],
  ['neither given nor refused', homeBus, TRADES, { code: '6006' }, undefined],
  ['that repeats the first', qiyuanBus, QIYUAN, { data: Array(999).fill(1) }, []],
])('a second page %s', async (_, source: RideSource, path, answer, rows) => {
  const { gateway } = await screenForTest();
  gateway.next(path, answer);
  expect(await load(source, 2)).toEqual(rows);
});

test('rides that the server has not counted are there all the same', async () => {
  const { gateway } = await screenForTest();
  gateway.next(TRADES, { data: { list: [1] } });
  expect(await load(homeBus)).toEqual([1]);
});

// Columns after the answers: still current, rows, token requests, toasts. The second case shows
// that a renewal happens once: another 40003 ends the load with its message.
test.each([
  [[{ status: '40003' }, { status: 0, list: '[1]' }], true, [1], 1, []],
  [[{ status: '40003' }, { status: '40003', errorText: '已过期' }], true, undefined, 1, ['已过期']],
  [[{ status: '7', errorText: '繁忙' }], false, undefined, 0, []],
])('the district answers %j', async (answers, isCurrent, rows, renewals, toasts) => {
  const { sent, seen } = await screenForTest();
  await store.save('xiwanTkInfo', { token: 'old', xiwanUserId: 'X1' });
  const ask = jest.spyOn(XiwanBusHandle, 'getByBusData');
  // Answers are queued in order, one for each call, and handed to the success callback.
  answers.forEach((answer) => ask.mockImplementationOnce((_page, _size, done) => done(answer)));
  jest.spyOn(XiwanBusHandle, 'setUserInfo').mockImplementation((_, done) => done('success'));
  expect(await load(district, 1, isCurrent)).toEqual(rows);
  expect(sent('/getXiwanToken')).toHaveLength(renewals);
  expect(seen).toEqual(toasts);
});

// isDT wins when both flags are set, and either flag leads to city 1 even for a rider of city 4.
test.each([
  [undefined, '3', { city: '3', tab: 0 }],
  [{ isDT: true, isXw: true }, '1', { city: '1', tab: 1 }],
  [{ isXw: true }, '4', { city: '1', tab: 2 }],
] as const)('opened with %j by a rider of city %s', (params, city, shelf) => {
  expect(firstShelf(params, city)).toEqual(shelf);
});
