/*
 * Asks for a phone number and a code, then binds them to the Apple login that came as route
 * parameters. `linkPhone` checks the form, sends the binding behind a progress notice and, if the
 * server agrees, shows a dialog whose button leaves the page. Number and code live in the shared
 * `form`, which the fields are given and `linkPhone` reads on submit.
 */
import { appIosLoginBound, getCodeByBound, type AppleLogin } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { ScreenProps } from '@/app/navigation/routeTable';
import type { ScreenLife } from '@/app/ScreenLife';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { UIButton } from '@/components/UIButton';

import { CaptchaCodeButton } from '../captcha/CaptchaCodeButton';
import { useAccountForm, type AccountForm } from '../fields/AccountForm';
import { CodeField } from '../fields/CodeField';
import { FormPage } from '../fields/FormPage';
import { FormTabs } from '../fields/FormTabs';
import { PhoneField } from '../fields/PhoneField';

/** The button "确认关联". The rider then logs in with Apple once more. */
async function linkPhone(screen: ScreenLife, login: AppleLogin, form: AccountForm): Promise<void> {
  if (!form.hasPhone()) return;
  if (!form.idecode) return toastUtil.message('请输入验证码');

  // `userid` repeats the login's `user` under a second name. As the spread comes first, the fields
  // after it win.
  const binding = { ...login, mobile: form.phone, userid: login.user, code: form.idecode };
  const call = appIosLoginBound(binding).catch(toastUtil.reason);
  // A failed call has already gone to `toastUtil.reason`. Without a `SUCCESS` code there is no
  // dialog, and the rider stays on the form.
  if ((await screen.withProgress('请稍后', call))?.code !== SUCCESS) return;
  screen.ask({
    title: '成功',
    content: '已关联，请重新登录',
    buttons: [{ text: '确定', primary: true, onPress: screen.goBack }],
  });
}

/** Gives an Apple account that the gateway does not know yet the rider's phone number. */
export function IosLinkPhonePage({ route }: ScreenProps<AppleLogin>) {
  const form = useAccountForm();
  const screen = useScreenLife();
  const submit = () => linkPhone(screen, route.params, form);
  return (
    <FormPage title="下一站更精彩" tabs={<FormTabs labels={['关联手机号']} active={0} />}>
      <PhoneField form={form}>
        <CaptchaCodeButton id="regiser" form={form} send={getCodeByBound} />
      </PhoneField>
      <CodeField form={form} onSubmit={submit} />
      <UIButton title="确认关联" onPress={submit} />
    </FormPage>
  );
}
