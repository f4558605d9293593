import type { changePass } from '@/api/account';
import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import type { AccountForm } from '../fields/AccountForm';

/** Hands the form in. Tells the rider how it went, and the caller whether the change was made. */
export async function changeAccount(form: AccountForm, send: typeof changePass): Promise<boolean> {
  const { phone, password, idecode } = form;
  if (!form.hasPhone()) return false;
  if (!password) {
    toastUtil.message('请输入新的密码');
    return false;
  }

  const call = send({ phone, password, checkCode: idecode });
  const answer = await withProgress('请稍后', answerOf(call));
  if (!answer) return false;
  const changed = answer.code === SUCCESS;
  if (changed) toastUtil.success(answer.message || '修改成功');
  else toastUtil.fail(answer.message || '失败');
  return changed;
}
