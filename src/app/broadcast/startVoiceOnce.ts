import { dataOr } from '@/api/answers';
import { getLineInfoByIds } from '@/api/lineData';
import { Latest } from '@/utils/latest';

import type { BroadcastLine } from '../events';
import { store } from '../store';

import { announceRound } from './announceRound';
import { approachingBuses, type ApproachingBuses } from './approachingBuses';
import { broadcastSound } from './broadcastSound';

/** A late answer would speak of a station that the rider has left. */
export const voiceRounds = new Latest();

/** Announces the buses of these lines once; without an argument, of the lines being broadcast. */
export async function startVoiceOnce(lines?: BroadcastLine[]): Promise<void> {
  const stillCounts = voiceRounds.begin();
  const asked = lines ?? (await store.get('voiceBroadcastLineList')) ?? [];
  if (asked.length === 0) return;
  const lineStatIds = asked.map(({ lineUuid, statSeq }) => `${lineUuid},${statSeq}`).join(';');
  const live = await dataOr(getLineInfoByIds({ lineStatIds }), {});
  await BlindVoice(approachingBuses(asked, Object.values(live)), stillCounts);
}

/** Says what is due of the buses, and remembers what the rider has heard; nothing once `isCurrent` says no. */
async function BlindVoice(lines: ApproachingBuses[], isCurrent: () => boolean): Promise<void> {
  const settings = await store.get('voiceBroadcast');
  const station = await store.get('voiceBroadcastSta');
  const before = (await store.get('broadcastRecord')) ?? {};
  if (!settings || !station || !isCurrent()) return;

  const rider = { settings, stationName: station.stationName };
  const { due, heard } = announceRound(lines, rider, before, Date.now());
  due.forEach((announcement) => broadcastSound.announce(announcement, settings));
  await store.save('broadcastRecord', heard);
}
