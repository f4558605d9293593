import type { Dialog } from '@/components/overlay/dialog';
import { exitApp } from '@/platform/exitApp';

import { AgreementText, type AgreementTextProps } from './AgreementText';
import { gateDialog } from './gateDialog';

interface Question extends AgreementTextProps {
  onRefuse?: () => Promise<void>;
}

/** Whether the rider agrees. A question that gives way counts as a no: coming back asks anew. */
export function askToAgree({ onRefuse, ...text }: Question): Promise<boolean> {
  const leave = async () => {
    await onRefuse?.();
    exitApp();
  };
  return new Promise((answer) => {
    const dialog: Dialog = {
      title: '服务协议和隐私协议',
      content: <AgreementText {...text} />,
      buttons: [
        // Phones keep an app that was left, and iPhones don't let it end: whoever comes back is asked.
        { text: '暂不使用', staysOpen: true, onPress: leave },
        { text: '同意', primary: true, onPress: () => answer(true) },
      ],
    };
    gateDialog.show(dialog, () => answer(false));
  });
}
