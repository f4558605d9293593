import { store } from '../store';

import { announceRound } from './announceRound';
import type { ApproachingBuses } from './approachingBuses';
import { broadcastSound } from './broadcastSound';

/** Says what is due of the buses, and remembers what the rider has heard; nothing once `counts` says no. */
export async function BlindVoice(lines: ApproachingBuses[], counts: () => boolean): Promise<void> {
  const settings = await store.get('voiceBroadcast');
  const station = await store.get('voiceBroadcastSta');
  const before = (await store.get('broadcastRecord')) ?? {};
  if (!settings || !station || !counts()) return;

  const rider = { settings, stationName: station.stationName };
  const { due, heard } = announceRound(lines, rider, before, Date.now());
  due.forEach((announcement) => broadcastSound.announce(announcement, settings));
  await store.save('broadcastRecord', heard);
}
