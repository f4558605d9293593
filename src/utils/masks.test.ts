import { maskIdCard, maskName, maskPhone } from './masks';

it.each([
  [maskPhone, '13800000042', '138******42'],
  [maskPhone, '', ''],
  [maskName, '陈澈', '陈*'],
  [maskName, '欧阳小澈', '欧*小澈'],
  [maskName, '𠮷野', '𠮷*'],
  [maskName, '陈', '陈'],
  [maskIdCard, '330100199001011234', '330***********1234'],
  [maskIdCard, '330100900101123', '330***********1123'],
  [maskIdCard, '3301234', '3301234'],
  [maskIdCard, '330-100-1234', '330-100-1234'],
])('%p hides the middle of %p', (mask, text, masked) => {
  expect(mask(text)).toBe(masked);
});
