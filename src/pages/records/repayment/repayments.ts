import { zfbDeductionFee } from '@/api/cardRelays';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { handRiderToQiyuan } from '@/codes/qiyuanSession';
import { toastUtil } from '@/components/overlay/toast';
import { colors } from '@/components/theme';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { DistrictStatus } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroAnswer } from '@/platform/metro/MetroSdk';
import { QiyuanTools } from '@/platform/QiyuanTools';
import { sdkAnswer } from '@/platform/sdkAnswer';
import { tellSdkFailure } from '@/platform/tellSdkFailure';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { SETTLE_MS, type Repayment } from './Repayment';

const REPAYING = '补缴中';

/** The server takes the order, and collects the fares a little later. */
export const serverRepayment = (
  debt: string,
  send: () => Promise<ResponseEnvelope>,
  waitsBehindBox = false,
): Repayment => ({
  debt,
  async pay(screen, rides) {
    if ((await screen.behind(REPAYING, send())).code !== SUCCESS) return;
    const settling = screen.wait(SETTLE_MS);
    await (waitsBehindBox ? screen.behind(REPAYING, settling) : settling);
    toastUtil.success('正在补缴');
    await rides.reload();
  },
});

export const lanheRepayment = serverRepayment('city 3', () => zfbDeductionFee(), true);

async function deductInQiyuan(screen: ScreenLife): Promise<void> {
  // The request names nobody, and the SDK may still hold the last rider, or none.
  await screen.answer(handRiderToQiyuan(screen.isOpen));
  QiyuanTools.wxPayResultNotice();
  await screen.wait(SETTLE_MS);
}

/** Its SDK does not say what came of it: the records, opened anew, do. */
export const qiyuanRepayment: Repayment = {
  debt: 'city 2',
  accent: colors.primary,
  async pay(screen) {
    await screen.behind('补扣中。。。', deductInQiyuan(screen));
    await screen.untilInFront();
    routerHelper.replace({ name: 'RideRecordPage' });
  },
};

export const metroRepayment = (travelId: string): Repayment => ({
  debt: `metro ${travelId}`,
  async pay(screen, rides) {
    const paying = sdkAnswer<MetroAnswer>((...ends) => CGDTHelper.tripPay(travelId, ...ends));
    const answer = await screen.answer(paying);
    // Without an answer the bridge has told the failure.
    if (!answer) return;
    if (answer.code !== SUCCESS) return toastUtil.message('支付失败,请重试');
    toastUtil.success('支付中');
    await rides.reload();
  },
});

export const districtRepayment = (travelId: string): Repayment => ({
  debt: `district ${travelId}`,
  async pay(screen, rides) {
    const paying = sdkAnswer<DistrictStatus>((...ends) =>
      XiwanBusHandle.tripPay(travelId, ...ends),
    );
    const answer = await screen.answer(paying);
    if (!answer) return;
    if (!sameCode(answer.status, 0)) return tellSdkFailure(answer.errorText);
    toastUtil.success('支付成功');
    await rides.reloadSettled();
  },
});
