/*
 * Signs through WeChat and learns the outcome in two ways: `checkOnReturn` asks the SDK 5 seconds
 * after the rider comes back, and on Android `settle` reads the state again a while after WeChat
 * reports success. `runs` knows which signing is the latest, so a newer signing, a failure or a
 * cancel stops an older check. Both ways share one progress box through `endProgress`.
 */
import { answerOf } from '@/api/answers';
import { eventBus } from '@/app/eventBus';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import type { Draw } from '@/app/useScreenLife';
import { qiyuanSession } from '@/codes/qiyuanSession';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';
import { hasFailed, payApps, type PayAppResult } from '@/platform/payApps';
import { RELEASED } from '@/platform/qiyuan/QiyuanSdk';
import { QiyuanTools } from '@/platform/QiyuanTools';
import { Latest } from '@/utils/latest';

import { isQiyuanSigned } from '../channels/sdkChannels';
import { SIGNING, SIGNING_SETTLE_MS, tellUnsigned } from '../channels/signInPayApp';

import { CANCELLING, signState, type SignSteps, type SignView } from './SignSteps';

/** From the rider's return to the question whether the channel is signed. */
const CHECK_MS = 5000;
const TROUBLE = '网络异常，请稍后再试';

/** Tells the city's code page to look again. */
const markSigned = () => store.save('QYSignWX', true);

/** The agreement of 岐原 with WeChat. Whether it is signed only the city's SDK knows for sure. */
export function qiyuanSteps(screen: ScreenLife, draw: Draw<SignView>, os = OS): SignSteps {
  const session = qiyuanSession();
  const state = signState(screen, draw, async () =>
    isQiyuanSigned((await session.open(screen.isOpen)).channels),
  );
  const runs = new Latest();
  /** The check and Android's settling run side by side: whichever ends first takes the box away. */
  let endProgress = () => {};

  function showProgress(): void {
    // The former box goes first, because only the newest handle is kept: `sign` opens a box and
    // the check opens another.
    endProgress();
    endProgress = screen.progress(SIGNING);
  }

  async function checkOnReturn(isCurrent: () => boolean): Promise<void> {
    await screen.returned();
    if (!isCurrent()) return;
    showProgress();
    await screen.wait(CHECK_MS);
    // Asked again after each wait: a new signing, a failure or a cancel may have come in the
    // meantime, and the box may then belong to another run.
    if (!isCurrent()) return;
    const isSigned = isQiyuanSigned(
      await screen.whileOpen(answerOf(QiyuanTools.getPayChannel_QY())),
    );
    if (!isCurrent()) return;
    // Stored before the page is left, so the mark is in place by the time the rider reaches
    // another page.
    if (isSigned) await screen.whileOpen(answerOf(markSigned()));
    endProgress();
    if (!isSigned) return toastUtil.message(TROUBLE);
    toastUtil.success('签约成功');
    screen.goBack();
  }

  // Catches a signing that the check came too early to see. The event, the reading and the mark do
  // not ask whether the run is still the latest; only the box does, since a newer run may be
  // showing its own.
  async function settle(isCurrent: () => boolean): Promise<void> {
    await screen.wait(SIGNING_SETTLE_MS);
    eventBus.emit('updataSign');
    if (await state.readAnew()) await screen.whileOpen(answerOf(markSigned()));
    if (isCurrent()) endProgress();
  }

  async function take(result: PayAppResult, isCurrent: () => boolean): Promise<void> {
    // On iOS only a failure is acted on here. Any other result is left to the check after the
    // return, so `settle` does not run there.
    const isLeftToCheck = os === 'ios' && !hasFailed(result);
    if (isLeftToCheck || result.outcome === 'dropped' || !isCurrent()) return;
    if (result.outcome === 'done') return settle(isCurrent);
    // Stops the check that is waiting for the return, which would otherwise show a second toast
    // after this failure.
    runs.cancel();
    endProgress();
    tellUnsigned('wechat', result);
  }

  async function sign(): Promise<void> {
    const isCurrent = runs.begin();
    showProgress();
    const request = (await screen.whileOpen(answerOf(QiyuanTools.paySign())))?.signParameter;
    // An iPhone may never leave for WeChat: there no box waits for the return.
    if (!request || os === 'ios') endProgress();
    if (!request) return toastUtil.message(TROUBLE);
    // Started before WeChat is called and not awaited, so that even a quick return is noticed.
    void checkOnReturn(isCurrent);
    // `sign` ends when `taken` is called, not when the result has been dealt with; `take` handles
    // that on its own.
    await new Promise<void>((taken) => {
      void payApps
        .sign({ app: 'wechat', request }, screen.closing, taken)
        .then((result) => take(result, isCurrent));
    });
  }

  async function cancel(): Promise<void> {
    runs.cancel();
    try {
      // Not wrapped in `answerOf`, so that a failure reaches the `catch` and its own message can
      // be shown, with `TROUBLE` where it has none.
      const answer = await screen.withProgress(CANCELLING, QiyuanTools.payRelease());
      if (answer !== RELEASED) return toastUtil.message(TROUBLE);
      toastUtil.success('解约成功');
      state.set(false);
      screen.goBack();
    } catch (failure) {
      toastUtil.message((failure as Error).message || TROUBLE);
    }
  }

  return { open: () => void state.read(), sign, cancel };
}
