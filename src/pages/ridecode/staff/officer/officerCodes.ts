import { dataOf } from '@/api/dataOf';
import { getSafetyCardQrcode } from '@/api/tickets';
import type { SafetyOfficerRecord } from '@/api/userRecord';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';

export interface OfficerCodeView {
  qrCode?: string;
  /** The last request for a code failed. */
  iserr: boolean;
}

/** The codes of the officer's card. Unlike a ride's, one on view goes when the next fails. */
export const officerCodes = (
  officer: () => SafetyOfficerRecord | undefined,
  draw: (change: Partial<OfficerCodeView>) => void,
) =>
  codeFeed<string>({
    async load() {
      const userNo = await store.get('userId');
      const code = await dataOf(getSafetyCardQrcode({ cardNo: officer()?.accountNo, userNo }));
      return [code?.qrcode ?? ''];
    },
    show: (qrCode) => draw({ qrCode }),
    loaded: () => draw({ iserr: false }),
    failed: () => draw({ qrCode: undefined, iserr: true }),
  });
