import { getAutonymInfo } from '@/api/account';
import { answerOf } from '@/api/endpoint';
import { loadUserInfo } from '@/app/loadUserInfo';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Encrypt } from '@/utils/ciphers';
import { useLatest } from '@/utils/latest';

import { useUserInfo } from '../session/useUserInfo';

import type { Identity } from './Identity';
import { RealNameForm } from './RealNameForm';
import { tellResult } from './tellResult';

/** Where a rider proves for the first time who they are. */
export function RealNameAuthenticationPage() {
  const phone = useUserInfo()?.loginName ?? '';
  const { isOpen } = useLatest();

  const _getUserInfo = async () => {
    const user = await answerOf(loadUserInfo());
    if (user && isOpen()) routerHelper.reset({ name: 'MainTabPage' });
  };

  const _getAutonymInfo = async ({ trueName, idCard }: Identity) => {
    const idCardNo = Encrypt(idCard);
    if (!idCardNo) return;
    const call = getAutonymInfo({ idCardNo, realName: trueName, truePhone: phone });
    if (tellResult(await answerOf(call), 'result')) await _getUserInfo();
  };

  return (
    <RealNameForm
      title="实名认证"
      tip="审核时间较长，请您等待一会"
      phone={phone}
      onSubmit={_getAutonymInfo}
    />
  );
}
