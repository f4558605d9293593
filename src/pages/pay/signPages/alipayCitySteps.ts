/*
 * Builds the steps for a partner city from the calls that the city supplies: its query, its
 * application and its cancel. Signing hands the application's parameters to Alipay, with
 * `conclude` as the callback that tells the rider and leaves the page.
 */
import { answerOf } from '@/api/answers';
import { eventBus } from '@/app/eventBus';
import { toastUtil } from '@/components/overlay/toast';
import { agreementOf } from '@/platform/payApps';

import type { AlipayCity } from '../channels/alipayCities';
import { signInPayApp } from '../channels/signInPayApp';

import { CANCELLING, signState, type MakeSignSteps } from './SignSteps';

/** A partner city's agreement with Alipay. */
export const alipayCitySteps =
  (partner: AlipayCity): MakeSignSteps =>
  (screen, draw) => {
    const state = signState(screen, draw, partner.isSigned);

    function conclude(): void {
      toastUtil.success('签约成功');
      eventBus.emit('updataSign');
      screen.goBack();
    }

    async function sign(): Promise<void> {
      const signParams = await screen.whileOpen(answerOf(partner.apply()));
      await signInPayApp(screen, agreementOf('alipay', signParams), conclude);
    }

    async function cancel(): Promise<void> {
      // `then` turns an answer of any content into true, so an empty one is not taken for a
      // failure below.
      const cancelling = answerOf(partner.cancel().then(() => true));
      if (!(await screen.withProgress(CANCELLING, cancelling))) return;
      toastUtil.success('解约成功');
      // Not awaited: the rider leaves for the main tabs without waiting for the new state.
      void state.read();
      screen.toMainTabs();
    }

    return { open: () => void state.read(), sign, cancel };
  };
