/*
 * Asks for consent or, where it is already stored, goes on to the version. Agreeing doesn't
 * continue directly: it stores '1' and runs the gate anew, and that second pass finds the stored
 * answer.
 */
import dayjs from 'dayjs';

import { exitApp } from '@/platform/exitApp';

import { initConfigValue } from '../config';
import { store } from '../store';

import { AgreementText } from './AgreementText';
import { checkAgreementUpdates } from './checkAgreementUpdates';
import { gateDialog } from './gateDialog';
import { UpVersion } from './UpVersion';

const INTRO =
  '请您务必审慎阅读，充分理解“服务协议”和“隐私协议”各条款，包括但不限于：为了向您提供查询、分享等服务，我们需要收集您的设备信息、位置等个人信息。您可以在“设置”中查看、变更、删除详细信息并管理您的授权。';

const remember = (agree: '1' | '2') =>
  store.save('userOnceOpen', { time: dayjs().format('YYYY-MM-DDTHH:mm:ss'), agree });

/**
 * Both buttons save before they act: exitApp could otherwise cut the write short, and the new run
 * would read the old record and ask again.
 */
function askForConsent(): void {
  gateDialog.show({
    title: '服务协议和隐私协议',
    content: (
      <AgreementText
        intro={INTRO}
        invitation="您可以阅读"
        types={[1, 2, 3]}
        between={['、', '和']}
        closing="如果您同意，请点击“同意”开始接受我们的服务。"
      />
    ),
    buttons: [
      { text: '暂不使用', onPress: () => remember('2').then(exitApp) },
      { text: '同意', primary: true, onPress: () => remember('1').then(runConsentGate) },
    ],
  });
}

/** The rider's consent, then the version, then changed agreements: only then do services start. */
export async function runConsentGate(): Promise<void> {
  await initConfigValue();
  const consent = await store.get('userOnceOpen');
  // A missing record turns into 'undefined' and so asks, as '2' does.
  if (String(consent?.agree) === '1') await UpVersion(() => checkAgreementUpdates('1'));
  else askForConsent();
}
