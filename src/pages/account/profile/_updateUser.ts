/*
 * Saves the profile: it checks the input, sends the record, reports the outcome, and on success
 * refreshes the user and leaves the page.
 */
import { updateUser } from '@/api/account';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { UserRecord } from '@/api/userRecord';
import { loadUserInfo } from '@/app/loadUserInfo';
import { routerHelper } from '@/app/navigation/routerHelper';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

/** The button "保存". Takes the whole record: the server keeps nothing that is missing in it. */
export async function _updateUser(record: UserRecord): Promise<void> {
  // One of the two texts is enough; only when both are empty is nothing sent.
  if (!record.nickName && !record.remark) return toastUtil.message('请正确填写');
  const answer = await withProgress('请稍后', answerOf(updateUser(record)));
  if (!answer) return;
  // A refusal keeps the rider on the page, with what was typed.
  if (answer.code !== SUCCESS) return toastUtil.fail(answer.message || '失败');
  toastUtil.success('修改成功');
  // Not awaited, so going back doesn't wait for the refresh.
  void answerOf(loadUserInfo());
  routerHelper.goBack();
}
