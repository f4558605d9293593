/*
 * Binds the phone number in the form to an Apple login: checks the input, sends it, and on success
 * tells the rider to log in again.
 */
import { appIosLoginBound, type AppleLogin } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import type { AccountForm } from '../fields/AccountForm';

/** The button "确认关联". The rider then logs in with Apple once more. */
export async function linkPhone(
  screen: ScreenLife,
  login: AppleLogin,
  form: AccountForm,
): Promise<void> {
  if (!form.hasPhone()) return;
  if (!form.idecode) return toastUtil.message('请输入验证码');

  const binding = { ...login, mobile: form.phone, userid: login.user, code: form.idecode };
  const call = appIosLoginBound(binding).catch(toastUtil.reason);
  // The rejection is caught before the wait, so a failed call ends here without a dialog, like an
  // answer that lacks `SUCCESS`.
  if ((await screen.behind('请稍后', call))?.code !== SUCCESS) return;
  screen.ask({
    title: '成功',
    content: '已关联，请重新登录',
    buttons: [{ text: '确定', primary: true, onPress: screen.goBack }],
  });
}
