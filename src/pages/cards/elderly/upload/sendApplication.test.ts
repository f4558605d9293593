/*
 * Checks sendApplication from outside: which fields an upload carries, which verdict or message an
 * answer leads to, and when a second try sends nothing. The upload, the refresh of the user info
 * and the toasts are mocked. The questions asked before a repeated upload go through the scripted
 * gateway instead, so their reading of the answers is tested as well.
 */
import { RequestFailure } from '@/api/envelope';
import { multipartUpload } from '@/api/upload';
import { storeUserInfo } from '@/app/loadUserInfo';
import { clearLastRider } from '@/app/session';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { encryptAES } from '@/utils/ciphers';

import { connectGateway } from '../../../../../gateway/createGateway';
import type { ScriptedAnswer } from '../../../../../gateway/Script';

import { applicantOf } from '../Applicant';

import { sendApplication } from './sendApplication';

jest.mock('@/api/upload', () => ({ multipartUpload: jest.fn() }));
jest.mock('@/app/loadUserInfo', () => ({ storeUserInfo: jest.fn(async () => {}) }));
jest.mock('@/components/overlay/toast', () => ({
  toastUtil: { message: jest.fn(), reason: jest.fn() },
}));

const upload = jest.mocked(multipartUpload);
/**
 * A complete form. Its number has 15 digits, which must pass the check that refuses 16 and 19
 * digits further down.
 */
const form = {
  ...applicantOf({ name: '陈建国', idCardNo: '110101520305121', oldManYktNo: 'Y7' }),
  mp4Url: 'file:///v',
  photoUrl: 'file:///p',
};
/**
 * Comparing with freshly enciphered values needs encryptAES to give the same output for the same
 * input.
 */
const identity = [
  ['idCardNo', encryptAES(form.idCardNo)],
  ['name', encryptAES(form.name)],
];

// clearAllMocks forgets calls but keeps implementations. Without the default set anew, a refusal
// set by one case would answer the uploads of the next.
beforeEach(() => {
  jest.clearAllMocks();
  upload.mockResolvedValue({ code: '9000' });
});

it.each([
  ['1', /openCardAndBuy$/, [], '验证成功'],
  ['2', /yearInspection$/, [['cardNo', 'T9']], '年检成功'],
] as const)('sends type %s enciphered and in order', async (type, path, cardNo, title) => {
  await store.save('oldmanCardNo', 'T9');
  const verdict = await sendApplication({ ...form, type });
  const [address, { files, texts = {} }] = upload.mock.calls[0]!;
  expect(address).toMatch(path);
  // toEqual ignores the order of an object's keys, so the entries are compared, which checks the
  // order of the fields too.
  expect(Object.entries(files)).toEqual([
    ['pictureFile', { uri: 'file:///p', name: 'uploadPhoto' }],
    ['videoFile', { uri: 'file:///v', name: 'uploadMp4Url' }],
  ]);
  expect(Object.entries(texts)).toEqual([...identity, ...cardNo, ['oldManYktNo', 'Y7']]);
  expect(verdict).toEqual({ isAccepted: true, title, text: `恭喜您${title}` });
  expect(storeUserInfo).toHaveBeenCalled();
});

const OPEN = '/ewm-ticket/oldman/checkOpen';
const CARD = '/ewm-ticket/oldman/getOldInfo';
const hasCode = { code: '1558' };
const mayApply = { code: '9000' };
const lost = new RequestFailure('网络开小差了');

/** Each rider's try without an answer is remembered: every case has a rider of its own. */
let rider = 5000;

// Each row is a lost upload followed by a second try. In the third row the gateway first says
// 9000, so one upload goes out; that returns 1558, the question is put again, and now 1558 makes
// it a success. In the fourth the second answer is still 9000, so the refusal stands. Where the
// question itself fails, nothing is sent and no verdict comes.
it.each<['1' | '2', string, ScriptedAnswer[], string, number, string | undefined]>([
  ['1', OPEN, [hasCode], '9000', 0, '验证成功'],
  ['1', OPEN, [mayApply], '9000', 1, '验证成功'],
  ['1', OPEN, [mayApply, hasCode], '1558', 1, '验证成功'],
  ['1', OPEN, [mayApply, mayApply], '1558', 1, '验证失败'],
  ['1', OPEN, [{ code: '5000' }], '9000', 0, undefined],
  ['1', OPEN, [{ text: '<html>proxy</html>' }], '9000', 0, undefined],
  ['2', CARD, [{ data: { isTakeBus: true } }], '9000', 0, '年检成功'],
  ['2', CARD, [{ data: { isTakeBus: false } }], '9000', 1, '年检成功'],
  ['2', CARD, [{ data: { isTakeBus: false } }], '1558', 1, '无法年检'],
  ['2', CARD, [{ dropped: true }], '9000', 0, undefined],
])('after type %s had no answer, %s says %j and an upload %s: %d sent, %s', async (...course) => {
  const [type, asked, answers, code, sent, title] = course;
  await store.save('token', 't-1001-1');
  await store.save('userId', ++rider);
  upload.mockRejectedValueOnce(lost).mockResolvedValue({ code });
  expect(await sendApplication({ ...form, type })).toBeUndefined();
  // Drops the lost upload from the count. The answer set above stays, since mockClear touches only
  // the recorded calls.
  upload.mockClear();

  connectGateway().next(asked, ...answers);
  expect((await sendApplication({ ...form, type }))?.title).toBe(title);
  expect(upload).toHaveBeenCalledTimes(sent);
});

it('takes an answer without a code for none', async () => {
  upload.mockResolvedValueOnce({} as never);
  await store.save('userId', ++rider);
  expect(await sendApplication({ ...form, type: '1' })).toBeUndefined();
  expect(toastUtil.reason).toHaveBeenCalled();
});

it('never sends a face for the last rider’s card', async () => {
  await store.save('oldmanCardNo', 'T9');
  await clearLastRider(1002);
  await sendApplication({ ...form, type: '2' });
  // The field is sent empty, not left out, once the stored card number is gone.
  expect(upload.mock.calls[0]![1].texts?.cardNo).toBe('');
});

// On a first try 1558 is a plain refusal. The server's message is passed on for 1558 and 1561, and
// replaced by the fixed sentence for 1003 and 6006.
it.each([
  ['1', '1558', '验证失败', '原因'],
  ['2', '1561', '无法年检', '原因'],
  ['1', '1003', '验证失败', '实名信息认证失败，请重新录入'],
  ['1', '6006', '验证失败', '实名信息认证失败，请重新录入'],
] as const)('type %s with code %s reads %s: %s', async (type, code, title, text) => {
  upload.mockResolvedValue({ code, message: '原因' });
  expect(await sendApplication({ ...form, type })).toEqual({ isAccepted: false, title, text });
  expect(storeUserInfo).not.toHaveBeenCalled();
});

// The first row breaks two rules at once, and the complaint about the name must win over the one
// about the number.
it.each([
  [{ name: '', idCardNo: '1' }, '请输入您的姓名'],
  [{ idCardNo: '1'.repeat(16) }, '请输入正确身份证号'],
  [{ idCardNo: '1'.repeat(19) }, '请输入正确身份证号'],
  [{ photoUrl: '' }, '请重新拍照'],
])('sends nothing with %j', async (change, complaint) => {
  expect(await sendApplication({ ...form, ...change })).toBeUndefined();
  expect(toastUtil.message).toHaveBeenCalledWith(complaint);
  expect(upload).not.toHaveBeenCalled();
});
