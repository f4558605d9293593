/*
 * Pins down when dataOr gives the answer's own list: only for "9000" with data; null data, another
 * code or a rejected call give the fallback.
 */
import { dataOr } from './endpoint';
import { RequestFailure } from './envelope';

it.each([
  [['12路'], Promise.resolve({ code: '9000', data: ['12路'] })],
  [[], Promise.resolve({ code: '9000', data: null })],
  [[], Promise.resolve({ code: '6006', data: ['not a success'] })],
  [[], Promise.reject(new RequestFailure('没有网络'))],
])('a list is %j', async (list, answer) => {
  await expect(dataOr<string[]>(answer, [])).resolves.toEqual(list);
});
