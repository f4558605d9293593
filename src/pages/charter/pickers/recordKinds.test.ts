/*
 * Runs complaintOf over the passenger and invoice forms, to pin which texts pass and which
 * complaint comes first.
 */
import { complaintOf, invoices, passengers } from './recordKinds';

// The word "null" counts as empty while a blank is content, so the second row gets as far as the
// phone.
test.each([
  ['null', '', '请填写乘车人！'],
  [' ', '', '请填写乘车人联系方式！'],
  ['林', '1380000000', '联系方式格式错误！'],
  ['林', '03800000001', '联系方式格式错误！'],
  ['林', '13800000001 ', '联系方式格式错误！'],
  ['林', '10000000000', undefined],
])('the contact %j, %j', (name, phone, complaint) => {
  expect(complaintOf(passengers.form!, { name, phone })).toBe(complaint);
});

test("an invoice's phone is asked for before its address, which stands above it", () => {
  const texts = { name: '林', address: '', tel: '', email: '', custName: '', custTaxNo: '' };
  expect(complaintOf(invoices.form!, texts)).toBe('请填写联系方式！');
  expect(complaintOf(invoices.form!, { ...texts, tel: '13800000001' })).toBe('请填写地址！');
});
