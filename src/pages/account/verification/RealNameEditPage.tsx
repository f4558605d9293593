import { updateRealNameInfo } from '@/api/account';
import { answerOf } from '@/api/endpoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { encryptAES } from '@/utils/ciphers';
import { useLatest } from '@/utils/latest';

import { useUserInfo } from '../session/useUserInfo';

import type { Identity } from './Identity';
import { RealNameForm } from './RealNameForm';
import { tellResult } from './tellResult';

/** Where a verified rider corrects name and number. */
export function RealNameEditPage() {
  const phone = useUserInfo()?.loginName;
  const { isOpen } = useLatest();

  const updateRealNameHandel = async ({ trueName, idCard }: Identity) => {
    const identity = { idCardNo: encryptAES(idCard), realName: encryptAES(trueName) };
    const answer = await answerOf(updateRealNameInfo(identity));
    if (tellResult(answer, 'state') && isOpen()) routerHelper.goBack();
  };

  return <RealNameForm title="修改实名认证" phone={phone} onSubmit={updateRealNameHandel} />;
}
