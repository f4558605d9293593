/*
 * Reads, signs and cancels the district card's pay channels through its native SDK. Reading runs
 * inside a district session; signing and cancelling call the bridge directly. All three wait only
 * while the screen is open and pass their answer through one check, which tells the rider of a
 * refusal.
 */
import { sameCode } from '@/api/numeric';
import type { ScreenLife } from '@/app/ScreenLife';
import type {
  DistrictChannel,
  DistrictList,
  DistrictStatus,
} from '@/platform/districtCard/DistrictCardSdk';
import { askInDistrictSession } from '@/platform/districtCard/districtSession';
import { sdkAnswer } from '@/platform/sdkAnswer';
import { tellSdkFailure } from '@/platform/tellSdkFailure';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';
import { parseRecord } from '@/utils/parseRecord';

const ALIPAY = 'Z001';

/** Tells a refusal. Without an answer the bridge has told the failure. */
function isDone(answer: DistrictStatus | undefined): answer is DistrictStatus {
  // Status 0 is the success; anything else brings its own text for the rider.
  if (answer && !sameCode(answer.status, 0)) tellSdkFailure(answer.errorText);
  return sameCode(answer?.status, 0);
}

/** The pay channels of the district card, in its SDK. */
export const districtChannels = (screen: ScreenLife) => ({
  /** Nothing where they could not be read. */
  async read(renewsExpired: boolean): Promise<DistrictChannel[] | undefined> {
    // Handed over as a function, not as a running call, so that the session helper decides when to
    // ask.
    const ask = () => sdkAnswer<DistrictList>(XiwanBusHandle.getSignPayInfo);
    const options = { isCurrent: screen.isOpen, renewsExpired };
    const answer = await screen.whileOpen(askInDistrictSession(XiwanBusHandle, ask, options));
    if (!isDone(answer)) return undefined;
    // The list needs parsing first. Anything but an array then counts as no channels, which
    // callers can tell from undefined, a failed read.
    const rows = parseRecord(answer.list);
    return Array.isArray(rows) ? (rows as DistrictChannel[]) : [];
  },

  async sign(): Promise<boolean> {
    // `ends` are the callbacks that settle the answer; the bridge takes them after the channel's
    // code.
    const signing = sdkAnswer<DistrictStatus>((...ends) =>
      XiwanBusHandle.SignPayChannel(ALIPAY, ...ends),
    );
    return isDone(await screen.whileOpen(signing));
  },

  async cancel(): Promise<boolean> {
    const cancelling = sdkAnswer<DistrictStatus>((...ends) =>
      XiwanBusHandle.unSignPayChannel(ALIPAY, ...ends),
    );
    return isDone(await screen.whileOpen(cancelling));
  },
});
