import { getCodeByBound, type AppleLogin } from '@/api/account';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { UIButton } from '@/components/UIButton';

import { CaptchaCodeButton } from '../captcha/CaptchaCodeButton';
import { useAccountForm } from '../fields/AccountForm';
import { CodeField } from '../fields/CodeField';
import { FormPage } from '../fields/FormPage';
import { FormTabs } from '../fields/FormTabs';
import { PhoneField } from '../fields/PhoneField';

import { linkPhone } from './linkPhone';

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
