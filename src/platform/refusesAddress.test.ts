/*
 * Pairs an address with the expected verdict: foreign app schemes pass, while capitals, a leading
 * space or a tab don't disguise a refused scheme.
 */
import { refusesAddress } from './refusesAddress';

it.each([
  ['https://city.example/a?b=javascript:c', false],
  ['tel:00000000', false],
  ['otherapp://open?page=1', false],
  ['javascript:alert(1)', true],
  [' JavaScript:alert(1)', true],
  ['java\tscript:alert(1)', true],
  ['data:text/html,<script>', true],
  ['file:///etc/hosts', true],
])('%j: refused %s', (address, refused) => {
  expect(refusesAddress(address)).toBe(refused);
});
