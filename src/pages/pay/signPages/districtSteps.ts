/*
 * Reads, signs and cancels the district card's agreement through `districtChannels`. The first
 * channel of its list decides both the state and the type that the page shows.
 */
import { toastUtil } from '@/components/overlay/toast';

import { districtChannels } from '../channels/districtChannels';
import { isSdkChannelSigned, untilBack } from '../channels/sdkChannels';

import { CANCELLING, signState, type MakeSignSteps, type SignView } from './SignSteps';

/** The district card's agreement. The hub has just renewed a session that had expired. */
export const districtSteps: MakeSignSteps = (screen, draw) => {
  const district = districtChannels(screen);
  const state = signState(screen, draw, ask);

  // A missing list stays undefined, which `signState` draws as a failed reading and not as
  // unsigned.
  async function ask(): Promise<SignView | undefined> {
    const channels = await district.read(false);
    return channels && { isSigned: isSdkChannelSigned(channels[0]), type: channels[0]?.payWayName };
  }

  async function sign(): Promise<void> {
    if (await district.sign()) await state.readAnew();
  }

  async function cancel(): Promise<void> {
    if (!(await screen.withProgress(CANCELLING, district.cancel()))) return;
    // The order matters: `set` drops the readings under way, so the new one has to start after it.
    state.set(false);
    void state.read();
    toastUtil.success('解约成功');
  }

  return { open: () => void state.read(), sign: () => untilBack(screen, sign()), cancel };
};
