/*
 * Checks what the readers of a server call make of a success, a refusal and a call that fails,
 * using settled promises in place of requests. The tables cover lists, refusals and rows; the page
 * tests share one helper with ten rows to a page.
 */
import { dataOf, dataOr, pageRows, rowsOf, wasRefused } from './answers';
import { RequestFailure, SUCCESS } from './envelope';

it.each([
  [['12路'], Promise.resolve({ code: '9000', data: ['12路'] })],
  [[], Promise.resolve({ code: '9000', data: null })],
  [[], Promise.resolve({ code: '6006', data: ['not a success'] })],
  [[], Promise.reject(new RequestFailure('没有网络'))],
])('a list is %j', async (list, answer) => {
  await expect(dataOr<string[]>(answer, [])).resolves.toEqual(list);
});

// The 6006 answer resolves, yet counts as a refusal because `dataOf` throws it on as a
// `RequestFailure` that keeps the code.
it.each([
  ['a refusal', Promise.reject(new RequestFailure('积分不足', '3102')), true],
  ['a missing phone number', Promise.resolve({ code: '6006' }), true],
  ['no answer', Promise.reject(new RequestFailure('没有网络')), false],
  ['a page in the place of an answer', Promise.resolve({ code: '', data: '<html>' }), false],
  ['a fault of the app', Promise.reject(new TypeError('x is undefined')), false],
])('after %s', async (_, call, refused) => {
  const failure = await dataOf<unknown>(call).catch((reason: unknown) => reason);
  expect(wasRefused(failure)).toBe(refused);
});

// Undefined marks a failed call, so a caller can tell it from a success that holds no rows.
it.each([
  [['12路'], Promise.resolve({ code: '9000', data: ['12路', null as never] })],
  [[], Promise.resolve({ code: '9000', data: null })],
  [[], Promise.resolve({ code: '9000', data: {} as string[] })],
  [undefined, Promise.resolve({ code: '6006', data: ['not a success'] })],
  [undefined, Promise.reject(new RequestFailure('没有网络'))],
])('rows are %j', async (rows, answer) => {
  await expect(rowsOf<string>(answer)).resolves.toEqual(rows);
});

const askPage = (page: number, data?: { total?: number; records?: string[] }) =>
  pageRows(Promise.resolve({ code: SUCCESS, data }), { page, pageSize: 10 });

test('a page past the total is empty, whatever the server sends', async () => {
  const records = ['a'];
  // 11 rows make ceil(11 / 10) = 2 pages, so page 2 stands; with 10 there is one page and the
  // repeated row is dropped.
  expect(await askPage(2, { total: 11, records })).toEqual(records);
  expect(await askPage(2, { total: 10, records })).toEqual([]);
  expect(await askPage(1, {})).toEqual([]);
  expect(await askPage(1, { total: 1, records: {} as string[] })).toEqual([]);
});

test('rows that the server has not counted are there all the same', async () => {
  // The row count stands in for `total`: ceil(1 / 10) = 1 reaches page 1, but would not reach page
  // 2.
  expect(await askPage(1, { records: ['a'] })).toEqual(['a']);
});

test('without data there is no page', async () => {
  // Unlike `rowsOf`, a success without data gives undefined here, just as a refusal does.
  expect(await askPage(1)).toBeUndefined();
  const refused = Promise.reject(new RequestFailure('忙', '5000'));
  expect(await pageRows(refused, { page: 1, pageSize: 10 })).toBeUndefined();
});
