import { backgroundInterval, type IntervalId } from '@/platform/backgroundInterval';
import { notifications } from '@/platform/notifications';

import type { BroadcastLine } from '../events';
import { ongoingNotices } from '../ongoingNotices';
import { reminderSound } from '../reminder/reminderSound';

import { startVoiceOnce, voiceRounds } from './startVoiceOnce';

const ROUND_MS = 10_000;
const NOTICE = 'voiceBroadcast';

let wasClosed = false;
let timer: IntervalId | undefined;

function stopTimer(): void {
  if (timer !== undefined) backgroundInterval.stop(timer);
  timer = undefined;
}

/** Announces the buses of the rider's station, round after round, in the background too. */
export const voiceBroadcast = {
  /** The broadcast runs with its ongoing notice. */
  async showNotice(lines: BroadcastLine[]): Promise<void> {
    wasClosed = false;
    await notifications.requestPermission();
    await ongoingNotices.show({
      id: NOTICE,
      title: '语音播报',
      body: '正在为您进行语音播报服务',
      count: '1',
      channel: { ...reminderSound.channel, name: '语音播报' },
      data: { pullInTip: '语音播报', lineList: JSON.stringify(lines) },
    });
  },

  startRounds(): void {
    stopTimer();
    // The rider may have left while the notice was on its way.
    if (wasClosed) return void ongoingNotices.end(NOTICE);
    timer = backgroundInterval.start(() => void startVoiceOnce(), ROUND_MS);
    void startVoiceOnce();
  },

  /** What is being spoken goes on to its end. */
  stopRounds(): void {
    wasClosed = true;
    stopTimer();
    voiceRounds.cancel();
  },

  /** The notice outlasts a pause: in the background, no new one could be shown after it. */
  async dropNotice(): Promise<void> {
    if (wasClosed) await ongoingNotices.end(NOTICE);
  },
};
