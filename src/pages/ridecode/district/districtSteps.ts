import { pushAppSubwayUserForXiwan } from '@/api/cardRelays';
import { answerOf } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import type { DistrictCardSdk, DistrictCode } from '@/platform/districtCard/DistrictCardSdk';
import { renewDistrictSession } from '@/platform/districtCard/districtSession';
import { tellSdkFailure } from '@/platform/tellSdkFailure';
import { Latest } from '@/utils/latest';

export interface DistrictView {
  step: 'waiting' | 'unsigned' | 'unpaid' | 'code';
  qrInfo?: string;
}

export const nothingYet: DistrictView = { step: 'waiting' };

const PERIOD_MS = 60_000;
const ALIPAY = 'Z001';

/** The SDK has no code to give; its answer says why. */
class NoCode extends Error {
  constructor(readonly answer: DistrictCode) {
    super(answer.errorText);
  }
}

const register = () => void answerOf(pushAppSubwayUserForXiwan());

/** Keeps a district code on view: its SDK wants a session of its own, and a signed pay channel. */
export function districtSteps(
  sdk: DistrictCardSdk,
  screen: CodeScreen,
  draw: (change: Partial<DistrictView>) => void,
) {
  const sessions = new Latest();
  let isRenewed = false;

  const codes = codeFeed<string>({
    async load() {
      const answer = await new Promise<DistrictCode>(sdk.getQRBitmap);
      if (!sameCode(answer.status, 0)) throw new NoCode(answer);
      return answer.qrInfo ? [answer.qrInfo] : [];
    },
    show: (qrInfo) => draw({ qrInfo }),
    loaded() {
      isRenewed = false;
      draw({ step: 'code' });
    },
    failed: (failure) => failure instanceof NoCode && explain(failure.answer),
  });

  function explain({ status, errorText }: DistrictCode): void {
    const mayRenew = !isRenewed;
    isRenewed = false;
    if (sameCode(status, '1')) draw({ step: 'unsigned' });
    else if (sameCode(status, '9877')) draw({ step: 'unpaid' });
    else if (sameCode(status, '40003') && mayRenew) void renew();
    else if (screen.isInFront()) tellSdkFailure(errorText);
  }

  async function renew(): Promise<void> {
    const renewal = { counts: sessions.begin(), onGranted: register, onNoSession: tellSdkFailure };
    if (!(await renewDistrictSession(sdk, renewal))) return;
    codes.forget();
    isRenewed = true;
    codes.load();
  }

  /** A rider whom the district does not know yet gets a session first. */
  async function ask(onKnown?: () => void): Promise<void> {
    const session = await store.get('xiwanTkInfo');
    if (!sessions.isOpen()) return;
    if (!session) return renew();
    codes.load();
    onKnown?.();
  }

  /** A code now, and a new one each minute from now on. */
  function start(onKnown?: () => void): void {
    void ask(onKnown);
    codes.every(PERIOD_MS, () => void ask());
  }

  function sign(): void {
    sdk.SignPayChannel(ALIPAY, ({ status, errorText }) => {
      if (!sessions.isOpen()) return;
      if (!sameCode(status, '0')) return tellSdkFailure(errorText);
      codes.forget();
      draw({ step: 'code', qrInfo: undefined });
      start();
    });
  }

  function close(): void {
    sessions.close();
    codes.close();
  }

  return { open: () => start(register), close, refresh: () => start(), sign };
}
