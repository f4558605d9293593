import { wasRefused } from '@/api/answers';
import { zfbDeductionFee } from '@/api/cardRelays';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { lanhe } from '@/codes/cities';
import { BOOKING_MS, cityDebt, payFare, type FareAnswer } from '@/codes/fares';
import { payQiyuanFare, QIYUAN_DEBT } from '@/codes/qiyuanFare';
import { handRiderToQiyuan } from '@/codes/qiyuanSession';
import { toastUtil } from '@/components/overlay/toast';
import { colors } from '@/components/theme';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { DistrictStatus } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroAnswer } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';
import { tellSdkFailure } from '@/platform/tellSdkFailure';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

/** The rides on view. */
export interface ShownRides {
  reload(): Promise<void>;
  /** Once a payment has been booked. */
  reloadBooked(): Promise<void>;
}

/** How an unpaid ride is paid. */
export interface Repayment {
  /** Names what it pays: one ride, or all unpaid rides of a card or a city. */
  debt: string;
  /** Colour of the question's title. */
  accent?: string;
  pay(screen: ScreenLife, rides: ShownRides): Promise<void>;
}

const REPAYING = '补缴中';
export const UNDER_WAY = '正在补缴';

async function order(send: () => Promise<ResponseEnvelope>): Promise<FareAnswer> {
  try {
    const { code } = await send();
    if (code === SUCCESS) return 'accepted';
    return code ? 'refused' : 'lost';
  } catch (failure) {
    toastUtil.reason(failure);
    return wasRefused(failure) ? 'refused' : 'lost';
  }
}

/** The server takes the order, and collects the fares a little later. */
export const serverRepayment = (
  debt: string,
  send: () => Promise<ResponseEnvelope>,
  waitsBehindBox = false,
): Repayment => ({
  debt,
  async pay(screen, rides) {
    const answer = await screen.withProgress(
      REPAYING,
      payFare(debt, () => order(send)),
    );
    if (answer === 'refused') return;
    if (answer === 'lost') return rides.reloadBooked();
    const booking = screen.wait(BOOKING_MS);
    await (waitsBehindBox ? screen.withProgress(REPAYING, booking) : booking);
    toastUtil.success(UNDER_WAY);
    await rides.reload();
  },
});

export const lanheRepayment = serverRepayment(cityDebt(lanhe.code), () => zfbDeductionFee(), true);

async function deductInQiyuan(screen: ScreenLife): Promise<void> {
  // The request names nobody, and the SDK may still hold the last rider, or none.
  await screen.whileOpen(handRiderToQiyuan(screen.isOpen));
  await payQiyuanFare();
  await screen.wait(BOOKING_MS);
}

/** Its SDK does not say what came of it: the records, opened anew, do. */
export const qiyuanRepayment: Repayment = {
  debt: QIYUAN_DEBT,
  accent: colors.primary,
  async pay(screen) {
    await screen.withProgress('补扣中。。。', deductInQiyuan(screen));
    await screen.untilInFront();
    routerHelper.replace({ name: 'RideRecordPage' });
  },
};

/** Without an answer the SDK's bridge has told why it was refused. */
async function payMetroTrip(travelId: string): Promise<FareAnswer> {
  const answer = await sdkAnswer<MetroAnswer>((...ends) => CGDTHelper.tripPay(travelId, ...ends));
  if (answer?.code === SUCCESS) return 'paid';
  if (answer) toastUtil.message('支付失败,请重试');
  return 'refused';
}

async function payDistrictRide(travelId: string): Promise<FareAnswer> {
  const answer = await sdkAnswer<DistrictStatus>((...ends) =>
    XiwanBusHandle.tripPay(travelId, ...ends),
  );
  if (sameCode(answer?.status, 0)) return 'paid';
  if (answer) tellSdkFailure(answer.errorText);
  return 'refused';
}

export const metroRepayment = (travelId: string): Repayment => {
  const debt = `metro ${travelId}`;
  return {
    debt,
    async pay(screen, rides) {
      const answer = await screen.whileOpen(payFare(debt, () => payMetroTrip(travelId)));
      if (answer === 'refused') return;
      toastUtil.success('支付中');
      void rides.reload();
      await rides.reloadBooked();
    },
  };
};

export const districtRepayment = (travelId: string): Repayment => {
  const debt = `district ${travelId}`;
  return {
    debt,
    async pay(screen, rides) {
      const answer = await screen.whileOpen(payFare(debt, () => payDistrictRide(travelId)));
      if (answer === 'refused') return;
      toastUtil.success('支付成功');
      await rides.reloadBooked();
    },
  };
};
