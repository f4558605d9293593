/*
 * Checks the address for each `state`, as number or text, and the bare one for an unknown state.
 */
import { lostUrl } from '../config';

import { lostAndFoundAddress } from './lostAndFoundAddress';

/**
 * Characters that would break a query if left unescaped.
 */
const item = { lostNo: 'L 1&x=2', token: 'a+b/c=' };

it.each([
  ['the list', 1, '?token=a%2Bb%2Fc%3D'],
  ['an order', 2, 'pages/orderDetail/orderDetail/?lostNo=L%201%26x%3D2&token=a%2Bb%2Fc%3D'],
  ['an item', '3', 'pages/detail/detail/?lostNo=L%201%26x%3D2&token=a%2Bb%2Fc%3D'],
  ['anything else', 5, ''],
])('opens %s', (_, state, rest) => {
  expect(lostAndFoundAddress({ state, ...item })).toBe(lostUrl + rest);
});
