/*
 * Signs and cancels the metro agreement through SDK operations that answer by callback; `isDone`
 * turns each into a promise of whether it succeeded. After a success both steps emit `updataSign`
 * and set the state themselves instead of reading it again.
 */
import { SUCCESS } from '@/api/envelope';
import { eventBus } from '@/app/eventBus';
import { toastUtil } from '@/components/overlay/toast';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { MetroAnswer, MetroSdk } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';

import { askMetroChannels, isSdkChannelSigned, untilBack } from '../channels/sdkChannels';

import { signState, type MakeSignSteps } from './SignSteps';

const askIsSigned = async () => {
  const channels = await askMetroChannels();
  return channels && isSdkChannelSigned(channels[0]);
};

/** The metro's agreement, in its SDK, which tells its failures itself. */
export const metroSteps: MakeSignSteps = (screen, draw) => {
  const state = signState(screen, draw, askIsSigned);

  // `sdkAnswer` supplies the callbacks as `ends`. No answer counts as not done, just like a code
  // other than `SUCCESS`.
  async function isDone(operation: MetroSdk['signPayChannel'], payWay: string): Promise<boolean> {
    const answer = sdkAnswer<MetroAnswer>((...ends) => operation(payWay, ...ends));
    return (await screen.whileOpen(answer))?.code === SUCCESS;
  }

  async function sign(): Promise<void> {
    if (!(await isDone(CGDTHelper.signPayChannel, CGDTHelper.pwId))) return;
    eventBus.emit('updataSign');
    // Set before the default channel is chosen: if that second part fails, the page still shows
    // the agreement as signed and only the closing toast is left out.
    state.set(true);
    // The default is set with the id of the first channel listed after the signing, not with the
    // id used to sign.
    const pwId = (await screen.whileOpen(askMetroChannels()))?.[0]?.pwId;
    if (!pwId || !(await isDone(CGDTHelper.setDefaultPayChannel, pwId))) return;
    toastUtil.success('签约完成');
  }

  async function cancel(): Promise<void> {
    if (!(await isDone(CGDTHelper.unSignPayChannel, CGDTHelper.pwId))) return;
    eventBus.emit('updataSign');
    toastUtil.success('解约成功');
    state.set(false);
    screen.toMainTabs();
  }

  return {
    open: () => void state.read(),
    sign: () => untilBack(screen, sign()),
    cancel,
  };
};
