/*
 * Holds the state of the login and register tabs and shows one of them at a time. Because the two
 * forms, the login type and the consent live here, they outlast the tab that uses them. A finished
 * registration leads back to the login tab.
 */
import { useState } from 'react';

import { useAccountForm } from '../fields/AccountForm';
import { AgreementConsent } from '../fields/AgreementConsent';
import { FormPage } from '../fields/FormPage';
import { FormTabs } from '../fields/FormTabs';

import { LoginForm, type LoginType } from './LoginForm';
import { RegisterForm } from './RegisterForm';
import { ThirdPartyLogins } from './ThirdPartyLogins';

/**
 * The position of "登录" in the labels of the tabs; any other index shows the registration.
 */
const LOGIN_TAB = 0;

/** Where riders log in, in five ways, or get an account. */
export function LoginPage() {
  const [tabActiveIndex, setTabActiveIndex] = useState(LOGIN_TAB);
  const [loginType, setLoginType] = useState<LoginType>('password_login');
  // One tick serves both tabs, and it starts unset each time the page is opened.
  const [checked, setChecked] = useState(false);
  // Two separate forms, so a phone or password typed for one does not turn up in the other.
  const loginForm = useAccountForm();
  const registerForm = useAccountForm();

  return (
    <FormPage
      title="下一站更精彩"
      tabs={
        <FormTabs labels={['登录', '注册']} active={tabActiveIndex} onChange={setTabActiveIndex} />
      }
      footer={<AgreementConsent checked={checked} onChange={setChecked} />}
    >
      {tabActiveIndex === LOGIN_TAB ? (
        <>
          <LoginForm
            form={loginForm}
            loginType={loginType}
            onChangeType={setLoginType}
            agreed={checked}
          />
          <ThirdPartyLogins agreed={checked} />
        </>
      ) : (
        <RegisterForm
          form={registerForm}
          agreed={checked}
          onDone={() => setTabActiveIndex(LOGIN_TAB)}
        />
      )}
    </FormPage>
  );
}
