import { backgroundInterval, type IntervalId } from '@/platform/backgroundInterval';
import { notifications } from '@/platform/notifications';
import { OS } from '@/platform/os';

import type { BroadcastLine } from '../events';
import { reminderSound } from '../reminder/reminderSound';
import { restartForegroundService } from '../reminder/restartForegroundService';
import { store } from '../store';

import { startVoiceOnce, voiceRounds } from './startVoiceOnce';

const ROUND_MS = 10_000;

let wasClosed = false;
let timer: IntervalId | undefined;

function stopTimer(): void {
  if (timer !== undefined) backgroundInterval.stop(timer);
  timer = undefined;
}

const show = (lines: BroadcastLine[]) =>
  notifications.show({
    id: 'voiceBroadcast',
    title: '语音播报',
    body: '正在为您进行语音播报服务',
    count: '1',
    channel: { ...reminderSound.channel, name: '语音播报' },
    data: { pullInTip: '语音播报', lineList: JSON.stringify(lines) },
    asForegroundService: true,
  });

/** Announces the buses of the rider's station, round after round, in the background too. */
export const voiceBroadcast = {
  /** The broadcast runs with its ongoing notice. */
  async showNotice(lines: BroadcastLine[]): Promise<void> {
    wasClosed = false;
    await restartForegroundService();
    await notifications.requestPermission();
    await show(lines);
  },

  /**
   * For a reminder that has ended, and has taken the phone's one service with it: without a notice
   * Android lets the rounds rest as soon as the app is in the background.
   */
  async keepNotice(): Promise<void> {
    if (OS === 'android' && timer !== undefined) {
      await show((await store.get('voiceBroadcastLineList')) ?? []);
    }
  },

  startRounds(): void {
    stopTimer();
    // The rider may have left while the notice was on its way.
    if (wasClosed) return void restartForegroundService();
    timer = backgroundInterval.start(() => void startVoiceOnce(), ROUND_MS);
    void startVoiceOnce();
  },

  /** What is being spoken goes on to its end. */
  stopRounds(): void {
    wasClosed = true;
    stopTimer();
    voiceRounds.cancel();
  },
};
