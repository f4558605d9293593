/*
 * Runs the Android adapter against a module made of just the operations that a case needs, and
 * checks how codes are unpacked and sessions handed over.
 */
import { districtCardAndroid, type XiwanBusModule } from './districtCardAndroid';

const bridge = (operations: Partial<XiwanBusModule>) =>
  districtCardAndroid(operations as XiwanBusModule);

// In the second case the broken JSON adds no fields, so the empty default status and the outer
// `errorText` are left.
it.each([
  ['a code', { qrData: '{"status":"0","qrInfo":"C1"}' }, { status: '0', qrInfo: 'C1' }],
  ['an unreadable one', { qrData: '{"status', errorText: '忙' }, { status: '', errorText: '忙' }],
  ['none', { status: '40003' }, { status: '40003' }],
])('unpacks %s', (_, packed, answer) => {
  const done = jest.fn();
  bridge({ getBusQRInfo: (give) => give(packed) }).getQRBitmap(done);
  expect(done).toHaveBeenCalledWith(answer);
});

it('goes on before the module has taken the session', () => {
  const done = jest.fn();
  const setUserInfo = jest.fn();
  bridge({ setUserInfo }).setUserInfo('d-1', done);
  expect(setUserInfo).toHaveBeenCalledWith('d-1');
  expect(done).toHaveBeenCalledWith('success');
});
