import dayjs from 'dayjs';

import { initConfigValue } from '../config';
import { store } from '../store';

import { askToAgree } from './askToAgree';
import { checkAgreementUpdates } from './checkAgreementUpdates';
import { initServices } from './initServices';
import { UpVersion } from './UpVersion';

const INTRO =
  '请您务必审慎阅读，充分理解“服务协议”和“隐私协议”各条款，包括但不限于：为了向您提供查询、分享等服务，我们需要收集您的设备信息、位置等个人信息。您可以在“设置”中查看、变更、删除详细信息并管理您的授权。';

const remember = (agree: '1' | '2') =>
  store.save('userOnceOpen', { time: dayjs().format('YYYY-MM-DDTHH:mm:ss'), agree });

const askForConsent = () =>
  askToAgree({
    intro: INTRO,
    invitation: '您可以阅读',
    types: [1, 2, 3],
    between: ['、', '和'],
    onAgree: () => remember('1').then(runConsentGate),
    onRefuse: () => remember('2'),
  });

/** The rider's consent, then the version, then changed agreements: only then do services start. */
export async function runConsentGate(): Promise<void> {
  await initConfigValue();
  const consent = await store.get('userOnceOpen');
  if (String(consent?.agree) === '1') await UpVersion(() => checkAgreementUpdates(initServices));
  else askForConsent();
}
