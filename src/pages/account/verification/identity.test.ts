/*
 * Pins down which typed input is turned away, and how a server answer becomes a verdict.
 */
import { matchOf, problemOf } from './identity';

// The fifth number is 'x ' nine times, 18 characters that pass though they are not digits.
it.each([
  ['', '', '请输入您的姓名'],
  [' ', '1'.repeat(14), '请输入正确身份证号'],
  ['陈澈', '1'.repeat(15), undefined],
  ['陈澈', '1'.repeat(17), '请输入正确身份证号'],
  ['陈澈', 'x '.repeat(9), undefined],
  ['陈澈', '1'.repeat(19), '请输入正确身份证号'],
])('of %p with %p it says %p', (trueName, idCard, problem) => {
  expect(problemOf({ trueName, idCard })).toBe(problem);
});

// Only the number 1 matches; the text '1' does not.
it.each([
  ['a match', { code: '9000', data: { result: 1 } }, true],
  ['a match as text', { code: '9000', data: { result: '1' } }, false],
  ['no word on it', { code: '9000' }, false],
  ['another code', { code: '6006', data: { result: 1 } }, undefined],
  ['a failed call', undefined, undefined],
])('%s', (_, answer, matches) => {
  expect(matchOf<{ result: unknown }>(answer, 'result')).toBe(matches);
});
