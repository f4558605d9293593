/*
 * Checks how dotted keys become nested records, and that hostile names reach no shared prototype.
 */
import { hashToJson } from './hashToJson';

/**
 * The round trip through JSON turns records without a prototype into ordinary objects.
 */
const plain = (text: string): unknown => JSON.parse(JSON.stringify(hashToJson(text)));

test.each([
  ['b=2&a.x=1&a.y=%E4%B8%AD', { a: { x: '1', y: '中' }, b: '2' }],
  ['a=2&a=1&a=', { a: '1' }],
  ['a=1&a.x=2', { a: { x: '2' } }],
  ['a=b=c', { a: 'b=c' }],
  ['a=100%', { a: '' }],
  ['a&&', {}],
  ['', {}],
])('reads "%s"', (text, record) => expect(plain(text)).toEqual(record));

test('reaches no other object through the name of a prototype', () => {
  hashToJson('__proto__.hacked=1&constructor.prototype.hacked=1&toString.hacked=1');
  expect(({} as { hacked?: string }).hacked).toBeUndefined();
  expect(Object.prototype.toString).not.toHaveProperty('hacked');
});
