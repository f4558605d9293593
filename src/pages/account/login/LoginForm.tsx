/*
 * Shows one form for two ways to log in, by password or by a code sent to the phone. The login
 * type comes from the parent and decides the field, the captcha button and the request; the link
 * below only asks the parent to switch it. Submitting checks phone and consent, fetches the login
 * place and hands the pending request to logIn.
 */
import { StyleSheet, View } from 'react-native';

import { appCodeLogin, appLogin } from '@/api/account';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { CaptchaCodeButton } from '../captcha/CaptchaCodeButton';
import type { AccountForm } from '../fields/AccountForm';
import { hasAgreed } from '../fields/AgreementConsent';
import { CodeField } from '../fields/CodeField';
import { PasswordField } from '../fields/PasswordField';
import { PhoneField } from '../fields/PhoneField';
import { logIn, loginPlace } from '../session/logIn';

export type LoginType = 'password_login' | 'sms_login';

/** The server knows riders' phones by this number. */
const MACHINE_ID = 555888;

/**
 * Typed values, login type and consent all belong to the parent, so this component can unmount
 * without losing them.
 */
interface Props {
  form: AccountForm;
  loginType: LoginType;
  onChangeType: (loginType: LoginType) => void;
  agreed: boolean;
}

export function LoginForm({ form, loginType, onChangeType, agreed }: Props) {
  const byCode = loginType === 'sms_login';

  /** Password and code are for the server to judge. */
  const submit = async () => {
    // The phone comes first: without one, the notice about the agreements is not shown.
    if (!form.hasPhone() || !hasAgreed(agreed)) return;
    // Read before the wait for the login place, so these are the values from the moment of the
    // tap.
    const { phone, password, idecode } = form;
    // loginName comes after the spread, so the phone would win over a field of the same name in
    // the place.
    const rider = { ...(await loginPlace()), loginName: phone };
    // Only the secret of the current way is sent; what was typed for the other one stays in the
    // form. logIn gets a request that is already running, not a function to start it.
    await logIn(
      byCode
        ? appCodeLogin({ ...rider, code: idecode })
        : appLogin({ ...rider, userPass: password, machineId: MACHINE_ID }),
    );
  };

  // The link names the way not in use: under 'password_login' it reads "验证码登录", and a tap asks for
  // 'sms_login'.
  return (
    <>
      <PhoneField form={form}>
        {byCode && <CaptchaCodeButton id="sms_login" form={form} />}
      </PhoneField>
      {byCode ? (
        <CodeField form={form} onSubmit={submit} />
      ) : (
        <PasswordField form={form} onSubmit={submit} />
      )}
      <UIButton title="登录" onPress={submit} />
      <View style={styles.links}>
        <Button
          label={byCode ? '密码登录' : '验证码登录'}
          role="link"
          onPress={() => onChangeType(byCode ? 'password_login' : 'sms_login')}
          style={styles.link}
          textStyle={styles.linkText}
        />
        <Button
          label="忘记密码?"
          role="link"
          onPress={() => routerHelper.navigate('ForgetPassPage')}
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { minHeight: s(44), justifyContent: 'center' },
  linkText: { fontSize: s(14), color: colors.secondaryText },
});
