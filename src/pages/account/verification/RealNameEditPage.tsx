/*
 * Sends a corrected name and card number, both encrypted, and returns to the previous screen after
 * a match.
 */
import { updateRealNameInfo } from '@/api/account';
import { answerOf } from '@/api/answers';
import { encryptAES } from '@/utils/ciphers';

import { useUserInfo } from '../session/useUserInfo';

import { matchOf, type TypedIdentity } from './identity';
import { RealNameForm } from './RealNameForm';

async function correct({ trueName, idCard }: TypedIdentity): Promise<boolean | undefined> {
  const call = updateRealNameInfo({
    idCardNo: encryptAES(idCard),
    realName: encryptAES(trueName),
  });
  // The verdict stands in `state` here: 1 gives true, anything else false, and an answer without
  // success undefined.
  return matchOf(await answerOf(call), 'state');
}

/** Where a verified rider corrects name and number. */
export const RealNameEditPage = () => (
  <RealNameForm
    title="修改实名认证"
    phone={useUserInfo()?.loginName}
    verify={correct}
    onVerified={(screen) => screen.goBack()}
  />
);
