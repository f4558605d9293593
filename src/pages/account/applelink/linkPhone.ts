import { appIosLoginBound, type AppleLogin } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import { routerHelper } from '@/app/navigation/routerHelper';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import type { AccountForm } from '../fields/AccountForm';

/** The button "确认关联". The rider then logs in with Apple once more. */
export async function linkPhone(login: AppleLogin, form: AccountForm): Promise<void> {
  if (!form.hasPhone()) return;
  if (!form.idecode) return toastUtil.message('请输入验证码');

  const binding = { ...login, mobile: form.phone, userid: login.user, code: form.idecode };
  try {
    const { code } = await withProgress('请稍后', appIosLoginBound(binding));
    if (code !== SUCCESS) return;
  } catch (failure) {
    return toastUtil.reason(failure);
  }
  showDialog({
    title: '成功',
    content: '已关联，请重新登录',
    buttons: [{ text: '确定', primary: true, onPress: routerHelper.goBack }],
  });
}
