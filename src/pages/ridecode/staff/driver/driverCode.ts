import { dataOf } from '@/api/answers';
import { getAPPDriverQrcode } from '@/api/services';
import type { DriverSignInRecord } from '@/api/signInRecords';
import { getSingInData } from '@/api/tickets';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';

/** 1 signs the driver in, 2 out. */
export type TabType = 1 | 2;

export interface DriverCodeView {
  tabType: TabType;
  qrCode?: string;
  /** The last request for a code failed. */
  iserr: boolean;
  /** The driver's latest sign-in or sign-out, after the tab. */
  signInInfo?: DriverSignInRecord;
}

export const nothingYet: DriverCodeView = { tabType: 1, iserr: false };

const CODE_MS = 60_000;
const EVENT_MS = 15_000;

/** Gets the codes of a driver, and what came of showing them. */
export function driverCode(screen: CodeScreen, draw: (change: Partial<DriverCodeView>) => void) {
  let { tabType, qrCode } = nothingYet;

  const codes = codeFeed<string>({
    async load() {
      const answer = dataOf(getAPPDriverQrcode({ codeType: tabType }));
      // A code on view is perhaps being scanned: nothing may cover it while the next one comes.
      const code = await (qrCode ? answer : screen.withProgress('', answer));
      return [code?.qrcode ?? ''];
    },
    show(code) {
      qrCode = code;
      draw({ qrCode });
    },
    loaded() {
      draw({ iserr: false });
      events.load();
      events.every(EVENT_MS);
    },
    failed: () => draw({ iserr: true }),
  });

  const events = codeFeed<DriverSignInRecord>({
    async load() {
      const userId = await store.get('userId');
      const event = await dataOf(getSingInData({ userId, signInStatus: tabType }));
      return event?.signInType ? [event] : [];
    },
    show: (signInInfo) => draw({ signInInfo }),
  });

  function open(): void {
    codes.load();
    codes.every(CODE_MS);
  }

  function refresh(): void {
    codes.forget();
    open();
  }

  function choose(tab: TabType): void {
    tabType = tab;
    draw({ tabType });
    events.forget();
    refresh();
  }

  function close(): void {
    codes.close();
    events.close();
  }

  return { open, close, refresh, choose };
}
