import { unsignApply } from '@/api/card';
import { SUCCESS } from '@/api/envelope';
import { eventBus } from '@/app/eventBus';
import { toastUtil } from '@/components/overlay/toast';

import { applyToSign, askIsSigned, type BusChannel } from '../channels/busChannels';
import { SIGNING, SIGNING_SETTLE_MS, signInPayApp } from '../channels/signInPayApp';

import { CANCELLING, signState, type MakeSignSteps } from './SignSteps';

interface Waits {
  /** From a signing to the query that follows it. */
  settleMs: number;
  /** How long the progress box outlasts the answer to a cancel. */
  lingerMs: number;
}

export const usualWaits: Waits = { settleMs: SIGNING_SETTLE_MS, lingerMs: 2000 };
export const shortWaits: Waits = { settleMs: 3000, lingerMs: 0 };

/** From a cancel's answer to the main tabs. */
const LEAVE_MS = 3000;

/** An agreement of the home city's buses. */
export const busSteps =
  (channel: BusChannel, { settleMs, lingerMs }: Waits): MakeSignSteps =>
  (screen, draw) => {
    const state = signState(screen, draw, () => askIsSigned(channel));

    function readAnew(): Promise<unknown> {
      eventBus.emit('updataSign');
      return state.readAnew();
    }

    const onSigned = () => screen.withProgress(SIGNING, readAnew());

    async function cancel(): Promise<void> {
      const endProgress = screen.progress(CANCELLING);
      const cancelling = unsignApply({ signChannel: channel.signChannel });
      const answer = await screen.whileOpen(cancelling).catch(toastUtil.reason);
      if (answer && lingerMs) void screen.wait(lingerMs).then(endProgress);
      else endProgress();
      if (answer?.code !== SUCCESS) return;
      if (answer.data?.unsignStatus !== '1') return toastUtil.message('解约失败');
      toastUtil.success('解约成功');
      await screen.wait(LEAVE_MS);
      void readAnew();
      screen.toMainTabs();
    }

    return {
      open: () => void state.read(),
      sign: async () =>
        signInPayApp(screen, await screen.whileOpen(applyToSign(channel)), onSigned, settleMs),
      cancel,
    };
  };

/** A kind of channel that the app does not know: it never reads as signed. */
export const unknownSteps: MakeSignSteps = (_, draw) => ({
  open() {
    toastUtil.message('未知卡类型');
    draw({ isSigned: false });
  },
  sign: async () => toastUtil.fail('未知支付方式'),
  cancel: async () => {},
});
