/*
 * Checks listed lines with and without the "地铁" prefix, and the fallback colours of an unlisted
 * one.
 */
import { metroBadge } from './metroBadge';

test.each([
  ['地铁1号线', { name: '1号线', bgColor: '#b12721' }],
  ['1号线', { name: '1号线', bgColor: '#b12721' }],
  ['地铁7号线', { name: '7号线', bgColor: '#fff', color: '#333' }],
])('%s', (lineNum, badge) => {
  expect(metroBadge(lineNum)).toMatchObject(badge);
});
