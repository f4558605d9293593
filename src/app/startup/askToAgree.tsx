import { exitApp } from '@/platform/exitApp';

import { AgreementText, type AgreementTextProps } from './AgreementText';
import { gateDialog } from './gateDialog';

interface Question extends AgreementTextProps {
  onAgree: () => Promise<void>;
  onRefuse?: () => Promise<void>;
}

/** Lets only those riders on who accept the agreements. */
export function askToAgree({ onAgree, onRefuse, ...text }: Question): void {
  const leave = async () => {
    await onRefuse?.();
    exitApp();
  };
  gateDialog.show({
    title: '服务协议和隐私协议',
    content: <AgreementText {...text} />,
    buttons: [
      // Phones keep an app that was left, and iPhones don't let it end: whoever comes back is asked.
      { text: '暂不使用', staysOpen: true, onPress: leave },
      { text: '同意', primary: true, onPress: onAgree },
    ],
  });
}
