/*
 * Logs in with Alipay: consent first, then an auth code from the app, then the server. Without a
 * code it ends silently.
 */
import { loginCallBack } from '@/api/account';
import { alipayAuthCode } from '@/platform/alipayAuthCode';
import { AppSystemId } from '@/utils/enums';

import { hasAgreed } from '../fields/hasAgreed';
import { logIn } from '../session/logIn';

export async function aliLogin(agreed: boolean): Promise<void> {
  if (!hasAgreed(agreed)) return;
  const authCode = await alipayAuthCode();
  if (!authCode) return;
  await logIn(loginCallBack({ authCode, flag: 1, systemId: AppSystemId.cgbusappNew }));
}
