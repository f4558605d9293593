/*
 * Checks each mask by a text and its masked form. An id needs at least eight characters and no
 * hyphen in the middle; otherwise it stays as it is.
 */
import { maskIdCard, maskName, maskPhone } from './masks';

it.each([
  [maskPhone, '13800000042', '138******42'],
  [maskPhone, '', ''],
  [maskName, '陈澈', '陈*'],
  [maskName, '欧阳小澈', '欧*小澈'],
  [maskName, '𠮷野', '𠮷*'],
  [maskName, '陈', '陈'],
  [maskIdCard, '110101199001011234', '110***********1234'],
  [maskIdCard, '110101900101123', '110***********1123'],
  [maskIdCard, '1101234', '1101234'],
  [maskIdCard, '330-100-1234', '330-100-1234'],
])('%p hides the middle of %p', (mask, text, masked) => {
  expect(mask(text)).toBe(masked);
});
