import { store } from '../store';
import type { VoiceBroadcastSettings } from '../storeKeys';

export const defaultVoiceBroadcast: VoiceBroadcastSettings = {
  stationNumber: -1,
  broadcastType: 1,
  shake: 1,
  voiceNum: 3,
  DIST: '300',
  speakspeed: '5',
};

/** The rider's settings outlive a run; the chosen station and what was said of each bus don't. */
export async function initVoiceBroadcastSettings(): Promise<void> {
  await store.delete('voiceBroadcastStation');
  await store.delete('broadcastRecord');
  if (!(await store.get('voiceBroadcast')))
    await store.save('voiceBroadcast', defaultVoiceBroadcast);
}
