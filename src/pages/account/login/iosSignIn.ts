/*
 * Logs in with an Apple credential after the rider's consent, and offers to link a phone when the
 * server knows none for it. The credential and the login place travel together as one object, to
 * the server and, if needed, to the linking page.
 */
import { appIosMoblieLogin, type AppleLogin } from '@/api/account';
import { PHONE_NOT_BOUND } from '@/api/envelope';
import { routerHelper } from '@/app/navigation/routerHelper';
import { showDialog } from '@/components/overlay/dialog';
import { signInWithApple } from '@/platform/appleSignIn';

import { hasAgreed } from '../fields/hasAgreed';
import { logIn } from '../session/logIn';
import { loginPlace } from '../session/loginPlace';

/**
 * The login goes along as route params, so the linking page need not ask Apple again.
 */
function offerLinking(login: AppleLogin): void {
  const link = () => routerHelper.navigate({ name: 'IosLinkPhonePage', params: login });
  showDialog({
    title: '未綁定手机号',
    content: '为了您的信息安全，请您绑定手机号',
    buttons: [{ text: '取消' }, { text: '去绑定', primary: true, onPress: link }],
  });
}

/**
 * The answer is returned even after the offer, since logIn waits for it in either case.
 */
async function appleidlogins(login: AppleLogin) {
  const answer = await appIosMoblieLogin(login);
  if (answer.code === PHONE_NOT_BOUND) offerLinking(login);
  return answer;
}

export async function iosSignIn(agreed: boolean): Promise<void> {
  if (!hasAgreed(agreed)) return;
  const credential = await signInWithApple();
  if (!credential) return;
  const place = await loginPlace();
  await logIn(appleidlogins({ ...credential, moblieToken: credential.identityToken, ...place }));
}
