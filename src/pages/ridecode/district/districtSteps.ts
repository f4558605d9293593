/*
 * Asks the SDK for a code at once and then each minute, and turns the status of each answer into a
 * step for the screen. A kept session leads straight to start, a missing one through renew; take
 * goes back to renew when the SDK reports an expired session. sessions tells whether the screen is
 * still open, so that a late signing or renewal is dropped.
 */
import { answerOf } from '@/api/answers';
import { pushAppSubwayUserForXiwan } from '@/api/cardRelays';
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

/**
 * Runs on opening with a kept session and after each grant, but not on a plain refresh.
 */
const register = () => void answerOf(pushAppSubwayUserForXiwan());

/** Keeps a district code on view: its SDK wants a session of its own, and a signed pay channel. */
export function districtSteps(
  sdk: DistrictCardSdk,
  screen: CodeScreen,
  draw: (change: Partial<DistrictView>) => void,
) {
  const sessions = new Latest();
  // True from a granted renewal until the next answer. If that answer is 40003 as well, it is told
  // instead of renewed, which prevents an endless loop.
  let isRenewed = false;

  const codes = codeFeed<DistrictCode>({
    load: async () => [await new Promise<DistrictCode>(sdk.getQRBitmap)],
    show: (answer) => answer && take(answer),
  });

  function take({ status, qrInfo, errorText }: DistrictCode): void {
    // Read before the reset, because any answer uses up the mark.
    const mayRenew = !isRenewed;
    isRenewed = false;
    if (sameCode(status, '0')) draw({ step: 'code', qrInfo });
    else if (sameCode(status, '1')) draw({ step: 'unsigned' });
    else if (sameCode(status, '9877')) draw({ step: 'unpaid' });
    else if (sameCode(status, '40003') && mayRenew) void renew();
    else if (screen.isInFront()) tellSdkFailure(errorText);
  }

  async function renew(): Promise<void> {
    const renewal = {
      isCurrent: sessions.begin(),
      onGranted: register,
      onNoSession: tellSdkFailure,
    };
    if (!(await renewDistrictSession(sdk, renewal))) return;
    isRenewed = true;
    start();
  }

  /** A code now, and a new one each minute from now on. */
  function start(): void {
    codes.load();
    codes.every(PERIOD_MS);
  }

  /** A rider whom the district does not know yet gets a session first. */
  async function ask(onKnown?: () => void): Promise<void> {
    const session = await store.get('xiwanTkInfo');
    // The rider may have left while the store was being read.
    if (!sessions.isOpen()) return;
    if (!session) return renew();
    start();
    onKnown?.();
  }

  function sign(): void {
    sdk.SignPayChannel(ALIPAY, ({ status, errorText }) => {
      if (!sessions.isOpen()) return;
      if (!sameCode(status, '0')) return tellSdkFailure(errorText);
      codes.forget();
      // qrInfo is named so that the old code goes; a change of step alone would keep it.
      draw({ step: 'code', qrInfo: undefined });
      start();
    });
  }

  function close(): void {
    sessions.close();
    codes.close();
  }

  return { open: () => void ask(register), close, refresh: () => void ask(), sign };
}
