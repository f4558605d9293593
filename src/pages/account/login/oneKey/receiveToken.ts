import { appMoblieLogin } from '@/api/account';
import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getBUserLogin } from '@/api/invitations';
import { OneKeyLoginModule, type OneKeyResult } from '@/platform/oneKeyLogin';

import { loginPlace, registerPush, storeSession } from '../../session/logIn';

const TOKEN_ARRIVED = 600000;

/** The page tells what happens on it, too. */
const progressCodes = [600001, 700002, 700003, 700004, 700006, 700007, 700008, 700009, 700010];

/** Trades the carrier's token for a session. A failure leaves the rider on the carrier's page. */
async function openSessionWith(moblieToken: string): Promise<boolean> {
  try {
    const { code, data } = await appMoblieLogin({ ...(await loginPlace()), moblieToken });
    if (code !== SUCCESS || !data) return false;
    // Whoever invited the rider is rewarded for the login, which doesn't depend on it.
    const InvUserPhone = data.loginName ?? data.tblUsers.loginName;
    await answerOf(getBUserLogin({ InvUserPhone }, data.token));
    await storeSession(data);
    return true;
  } catch {
    return false;
  }
}

/** Logs the rider in once the carrier's page has a token. */
export async function receiveToken(
  { code, token = '' }: OneKeyResult,
  openApp: () => Promise<void>,
): Promise<void> {
  if (progressCodes.includes(Number(code))) return;
  const isIn = Number(code) === TOKEN_ARRIVED && (await openSessionWith(token));
  OneKeyLoginModule.hideLoginLoading();
  if (!isIn) return;
  OneKeyLoginModule.quitLoginPage();
  void registerPush();
  await openApp();
}
