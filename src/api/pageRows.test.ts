/*
 * Checks which rows `pageRows` hands on for a page number, a total and a list, and that a failed
 * call gives undefined, not an empty page.
 */
import { RequestFailure, SUCCESS } from './envelope';
import { pageRows } from './pageRows';

const ask = (page: number, data?: { total?: number; records?: string[] }) =>
  pageRows(Promise.resolve({ code: SUCCESS, data }), { page, pageSize: 10 });

test('a page past the total is empty, whatever the server sends', async () => {
  const records = ['a'];
  // At ten rows a page, 11 rows make ceil(1.1) = 2 pages, so page 2 stands; 10 rows make one, and
  // the row is dropped.
  expect(await ask(2, { total: 11, records })).toEqual(records);
  expect(await ask(2, { total: 10, records })).toEqual([]);
  expect(await ask(1, {})).toEqual([]);
  expect(await ask(1, { total: 1, records: {} as string[] })).toEqual([]);
});

test('rows that the server has not counted are there all the same', async () => {
  expect(await ask(1, { records: ['a'] })).toEqual(['a']);
});

test('without data there is no page', async () => {
  expect(await ask(1)).toBeUndefined();
  const refused = Promise.reject(new RequestFailure('忙', '5000'));
  expect(await pageRows(refused, { page: 1, pageSize: 10 })).toBeUndefined();
});
