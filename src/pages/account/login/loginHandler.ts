/*
 * Logs the rider in with what was typed, by password or by SMS code. loginHandler checks the form
 * and the consent, then picks a sender. Both senders wait for loginPlace, spread it into the
 * request and hand the still pending answer to logIn.
 */
import { appCodeLogin, appLogin } from '@/api/account';

import type { AccountForm } from '../fields/AccountForm';
import { hasAgreed } from '../fields/hasAgreed';
import { logIn } from '../session/logIn';
import { loginPlace } from '../session/loginPlace';

export type LoginType = 'password_login' | 'sms_login';

/** The server knows riders' phones by this number. */
const MACHINE_ID = 555888;

async function login({ phone, password }: AccountForm): Promise<void> {
  const place = await loginPlace();
  await logIn(appLogin({ ...place, loginName: phone, userPass: password, machineId: MACHINE_ID }));
}

async function codeLogin({ phone, idecode }: AccountForm): Promise<void> {
  const place = await loginPlace();
  await logIn(appCodeLogin({ ...place, loginName: phone, code: idecode }));
}

/** The button "登录". Password and code are for the server to judge. */
export async function loginHandler(
  form: AccountForm,
  loginType: LoginType,
  agreed: boolean,
): Promise<void> {
  // With no valid phone the consent isn't even looked at, and either failure ends here without a
  // request.
  if (!form.hasPhone() || !hasAgreed(agreed)) return;
  await (loginType === 'sms_login' ? codeLogin(form) : login(form));
}
