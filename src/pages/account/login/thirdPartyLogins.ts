/*
 * Logs the rider in through Alipay or Apple. Both ways need consent first, then get a credential
 * from the platform, end silently if there is none, and give the server's pending answer to logIn.
 * Apple has one more branch: a login without a bound phone leads to a dialog that opens the
 * linking page.
 */
import { appIosMoblieLogin, loginCallBack, type AppleLogin } from '@/api/account';
import { PHONE_NOT_BOUND } from '@/api/envelope';
import { routerHelper } from '@/app/navigation/routerHelper';
import { showDialog } from '@/components/overlay/dialog';
import { alipayAuthCode } from '@/platform/alipayAuthCode';
import { signInWithApple } from '@/platform/appleSignIn';
import { AppSystemId } from '@/utils/enums';

import { hasAgreed } from '../fields/AgreementConsent';
import { logIn, loginPlace } from '../session/logIn';

export async function logInWithAlipay(agreed: boolean): Promise<void> {
  if (!hasAgreed(agreed)) return;
  const authCode = await alipayAuthCode();
  if (!authCode) return;
  await logIn(loginCallBack({ authCode, flag: 1, systemId: AppSystemId.cgbusappNew }));
}

function offerLinking(login: AppleLogin): void {
  // The whole login travels along as the page's parameters, so the linking page has the same
  // credential to work with.
  const link = () => routerHelper.navigate({ name: 'IosLinkPhonePage', params: login });
  showDialog({
    title: '未綁定手机号',
    content: '为了您的信息安全，请您绑定手机号',
    buttons: [{ text: '取消' }, { text: '去绑定', primary: true, onPress: link }],
  });
}

/**
 * The answer is returned even when linking is offered, so logIn still gets to handle it.
 */
async function askServer(login: AppleLogin) {
  const answer = await appIosMoblieLogin(login);
  if (answer.code === PHONE_NOT_BOUND) offerLinking(login);
  return answer;
}

export async function logInWithApple(agreed: boolean): Promise<void> {
  if (!hasAgreed(agreed)) return;
  const credential = await signInWithApple();
  if (!credential) return;
  const place = await loginPlace();
  // The identity token is sent under the name moblieToken as well as within the spread credential.
  await logIn(askServer({ ...credential, moblieToken: credential.identityToken, ...place }));
}
