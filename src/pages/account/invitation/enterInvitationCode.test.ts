/*
 * Checks with a mocked request which codes are held back, what is sent, and how each kind of
 * answer becomes an outcome with a text for the rider.
 */
import { RequestFailure } from '@/api/envelope';
import { postSubmitInvitationCode } from '@/api/invitations';

import { enterInvitationCode } from './enterInvitationCode';

jest.mock('@/api/invitations', () => ({ postSubmitInvitationCode: jest.fn() }));
const send = jest.mocked(postSubmitInvitationCode);

// Spaces, a trailing line break, full-width letters and Chinese characters are refused, not
// trimmed or converted.
it.each([
  ['', '请填写好友邀请码'],
  [' A1B2', '请填写正确好友邀请码'],
  ['A1B2\n', '请填写正确好友邀请码'],
  ['Ａ１', '请填写正确好友邀请码'],
  ['邀请', '请填写正确好友邀请码'],
])('never sends %j', async (code, text) => {
  expect(await enterInvitationCode(code)).toEqual({ accepted: false, text });
  expect(send).not.toHaveBeenCalled();
});

// Upper and lower case must reach the server unchanged.
it('sends a code as it was typed', async () => {
  send.mockResolvedValueOnce({ code: '9000' });
  expect(await enterInvitationCode('aB12')).toEqual({ accepted: true, text: '填写成功' });
  expect(send).toHaveBeenCalledWith({ spreadKey: 'aB12' });
});

// Three ways to be refused: another code with a message, an answer without a message, which falls
// back to "失败", and a rejected request, whose own message is shown.
it('takes an answer for a refusal unless it says that all went well', async () => {
  send.mockResolvedValueOnce({ code: '6006', message: '未绑定手机号' });
  expect(await enterInvitationCode('A1')).toEqual({ accepted: false, text: '未绑定手机号' });
  send.mockResolvedValueOnce({ code: '' });
  expect(await enterInvitationCode('A1')).toEqual({ accepted: false, text: '失败' });
  send.mockRejectedValueOnce(new RequestFailure('邀请码不存在', '3302'));
  expect(await enterInvitationCode('A1')).toEqual({ accepted: false, text: '邀请码不存在' });
});
