/*
 * Sends a rider's name, encrypted card number and account phone to the server, and takes the
 * verdict from the answer's `result`. The shared form calls `verify` first and, after a match,
 * `enterAsVerified`, which loads the user info before it resets navigation to the main tab.
 */
import { getAutonymInfo } from '@/api/account';
import { answerOf } from '@/api/answers';
import { loadUserInfo } from '@/app/loadUserInfo';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { Encrypt } from '@/utils/ciphers';

import { useUserInfo } from '../session/useUserInfo';

import { matchOf, type TypedIdentity } from './identity';
import { RealNameForm } from './RealNameForm';

async function enterAsVerified(screen: ScreenLife): Promise<void> {
  const user = await screen.whileOpen(answerOf(loadUserInfo()));
  if (user) routerHelper.reset({ name: 'MainTabPage' });
}

/** Where a rider proves for the first time who they are. */
export function RealNameAuthenticationPage() {
  const phone = useUserInfo()?.loginName ?? '';

  const verify = async ({ trueName, idCard }: TypedIdentity) => {
    const idCardNo = Encrypt(idCard);
    // Without an encrypted number no request goes out, and undefined makes the form stop without a
    // verdict.
    if (!idCardNo) return undefined;
    const call = getAutonymInfo({ idCardNo, realName: trueName, truePhone: phone });
    return matchOf(await answerOf(call), 'result');
  };

  return (
    <RealNameForm
      title="实名认证"
      tip="审核时间较长，请您等待一会"
      phone={phone}
      verify={verify}
      onVerified={enterAsVerified}
    />
  );
}
