import { getXiwanToken, pushAppSubwayUserForXiwan } from '@/api/cardRelays';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { toastUtil } from '@/components/overlay/toast';
import { device } from '@/platform/device';
import type { DistrictCardSdk, DistrictCode } from '@/platform/districtCard/DistrictCardSdk';
import { tellSdkFailure } from '@/platform/tellSdkFailure';
import { Latest } from '@/utils/latest';
import { parseRecord } from '@/utils/parseRecord';

export interface DistrictView {
  step: 'waiting' | 'unsigned' | 'unpaid' | 'code';
  qrInfo?: string;
}

export const nothingYet: DistrictView = { step: 'waiting' };

const PERIOD_MS = 60_000;
const ALIPAY = 'Z001';

const register = () => void answerOf(pushAppSubwayUserForXiwan());

/** Keeps a district code on view: its SDK wants a session of its own, and a signed pay channel. */
export function districtSteps(
  sdk: DistrictCardSdk,
  screen: CodeScreen,
  draw: (change: Partial<DistrictView>) => void,
) {
  const sessions = new Latest();
  let isRenewed = false;

  const codes = codeFeed<DistrictCode>({
    load: () => new Promise((resolve) => sdk.getQRBitmap((answer) => resolve([answer]))),
    show: (answer) => answer && take(answer),
  });

  function take({ status, qrInfo, errorText }: DistrictCode): void {
    const mayRenew = !isRenewed;
    isRenewed = false;
    if (sameCode(status, '0')) draw({ step: 'code', qrInfo });
    else if (sameCode(status, '1')) draw({ step: 'unsigned' });
    else if (sameCode(status, '9877')) draw({ step: 'unpaid' });
    else if (sameCode(status, '40003') && mayRenew) void renew();
    else if (screen.isInFront()) tellSdkFailure(errorText);
  }

  /** A code now, and a new one each minute from now on. */
  function start(): void {
    codes.load();
    codes.every(PERIOD_MS);
  }

  async function renew(): Promise<void> {
    const counts = sessions.begin();
    const answer = await answerOf(getXiwanToken({ udid: await device.uniqueId() }));
    if (!answer || !counts()) return;
    const { code, message, data } = answer;
    if (code !== SUCCESS || !data) return tellSdkFailure(message ?? undefined);
    if (data.code) return tellRefusal(data.message);

    register();
    // Before the SDK hears of the session: on iPhones it looks here for the rider.
    await store.save('xiwanTkInfo', { token: data.token, xiwanUserId: data.xiwanUserId });
    sdk.setUserInfo(data.token, () => {
      if (!counts()) return;
      codes.forget();
      isRenewed = true;
      start();
    });
  }

  async function open(): Promise<void> {
    const session = await store.get('xiwanTkInfo');
    if (!sessions.isOpen()) return;
    if (!session) return renew();
    start();
    register();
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

  return { open: () => void open(), close, refresh: start, sign };
}

function tellRefusal(message?: string): void {
  const { msg } = parseRecord<{ msg: string }>(message);
  if (msg) toastUtil.message(msg);
}
