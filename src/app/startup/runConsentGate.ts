/*
 * Takes the rider through stored consent, the version and changed agreements, in that order. A no
 * at one gate ends the run before the next is tried, and startApp begins a new run when the rider
 * comes back.
 */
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

async function hasConsent(): Promise<boolean> {
  const given = await store.get('userOnceOpen');
  // A stored number 1 counts too; '2' or a missing record asks again.
  if (String(given?.agree) === '1') return true;
  const agrees = await askToAgree({
    intro: INTRO,
    invitation: '您可以阅读',
    types: [1, 2, 3],
    between: ['、', '和'],
    onRefuse: () => remember('2'),
  });
  // A question that gave way also ends here as false, but writes nothing.
  if (agrees) await remember('1');
  return agrees;
}

/** Services start only behind all three gates. */
export async function runConsentGate(): Promise<void> {
  await initConfigValue();
  if (!(await hasConsent())) return;
  if (!(await UpVersion())) return;
  if (!(await checkAgreementUpdates('start'))) return;
  initServices();
}
