import { dataOr } from '@/api/endpoint';
import { getLineInfoByIds } from '@/api/lineData';
import { Latest } from '@/utils/latest';

import type { BroadcastLine } from '../events';
import { store } from '../store';

import { approachingBuses } from './approachingBuses';
import { BlindVoice } from './BlindVoice';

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
