/*
 * Keeps the draft of the refund form beside what is drawn and turns it into a filed application.
 * Each change goes to the local copy and to the screen, so checks and filing read the newest
 * values without waiting for a render. Submitting tests the time since the last cap, then the
 * fields, files the draft and puts the progress page in the form's place.
 */
import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import type { Draw } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { UPLOAD_FAILED, uploadPhoto, type PhotoUse } from '@/components/photos/uploadPhoto';
import { decryptAES } from '@/utils/ciphers';

import { applicationOf } from './applicationOf';
import { fileOnce } from './fileOnce';
import { firstFault, isOverCap, OVER_CAP } from './formChecks';
import type { FormVariant } from './formVariant';
import { noTexts, type RefundDraft, type UploadedPhoto } from './RefundDraft';

const small = { quality: 0.2, longestSide: 600 };

const evidence: PhotoUse = {
  address: `${myConfig.request.baseUrl2}/appRecord/refund/uploadFile`,
  camera: small,
  library: small,
};

/** The tap that took the cursor out of the amount may still be on its way to the button. */
const SAME_TAP_MS = 500;

/** From an empty form to a filed application. */
export function formSteps(screen: ScreenLife, draw: Draw<RefundDraft>, variant: FormVariant) {
  let draft: RefundDraft = noTexts;
  // Minus infinity lets a first submit through, as no amount has been capped yet.
  let cappedAt = -Infinity;

  // Merges into the local draft, so two changes in a row both last even if nothing was drawn
  // between them.
  function change(part: Partial<RefundDraft>): void {
    draft = { ...draft, ...part };
    draw(part);
  }

  async function fillInApplicant(): Promise<void> {
    const rider = await screen.whileOpen(store.get('userInfo'));
    if (rider?.isTrue !== '1') return;
    const applyUserName = rider.trueName ? decryptAES(rider.trueName) : '';
    change({ applyUserName, applyUserPhone: rider.loginName ?? '' });
  }

  function capAmount(): void {
    if (!isOverCap(draft, variant)) return;
    cappedAt = Date.now();
    toastUtil.message(OVER_CAP);
    // With a trip capped at 12 the field then reads "12"; without a trip it is emptied and must be
    // filled in again.
    change({ refundPayMoney: variant.trip ? String(variant.cap) : '' });
  }

  async function addPhoto(): Promise<void> {
    const photo = await screen.whileOpen(uploadPhoto<Partial<UploadedPhoto>>(evidence));
    // No answer at all passes in silence; an answer without applyUserUrl counts as a failed
    // upload.
    if (photo?.applyUserUrl) change({ fileUrl: { ...photo, applyUserUrl: photo.applyUserUrl } });
    else if (photo) toastUtil.message(UPLOAD_FAILED);
  }

  // The absolute difference matters when the clock is set back: a negative one would hold up every
  // submit until the clock had caught up.
  async function submit(): Promise<void> {
    // An amount that the rider has not seen yet is not filed.
    if (Math.abs(Date.now() - cappedAt) < SAME_TAP_MS) return;
    const fault = firstFault(draft, variant);
    if (fault) return fault === OVER_CAP ? capAmount() : toastUtil.message(fault);
    const filing = fileOnce(screen, applicationOf(draft, variant), variant.kind);
    const params = await screen.withProgress('', filing);
    if (!params) return;
    await screen.untilInFront();
    routerHelper.replace({ name: 'RefundProgressPage', params });
  }

  return { open: () => void fillInApplicant(), change, capAmount, addPhoto, submit };
}
