/*
 * Turns an announcement into speech and vibration, with a chime before an arrival, and cuts speech
 * and vibration short when asked. The delayed vibration of an arrival is held in one timer for the
 * whole module, so that a later arrival can replace it and `silence` can stop it before it starts.
 */
import { BaiduTts } from '@/platform/BaiduTts';
import { playSound } from '@/platform/sound';
import { vibration, type VibrationPattern } from '@/platform/vibration';

import { settings } from '../settings/settings';
import type { VoiceBroadcastSettings } from '../storeKeys';

import { ARRIVING, type BusAnnouncement } from './announceRound';

const THREE_PULSES = [0, 500, 500, 500, 1000, 500];
const LONG = [0, 3000];
/** The long vibration lets the chime be heard first. */
const CHIME_MS = 1000;

let waiting: ReturnType<typeof setTimeout> | undefined;

function vibrate(pattern: VibrationPattern): void {
  vibration.cancel();
  vibration.start(pattern);
}

/** How the broadcast sounds and feels. */
export const broadcastSound = {
  announce({ level, sentence }: BusAnnouncement, rider: VoiceBroadcastSettings): void {
    const arriving = level === ARRIVING;
    if (arriving) {
      playSound(settings.arrivalChime).catch((error: unknown) => console.warn('No chime', error));
    }
    // The whole sentence is handed over once per repetition; a `voiceNum` of 0 leaves it unspoken.
    for (let time = 0; time < rider.voiceNum; time++) {
      BaiduTts.speak(sentence, { speakspeed: String(rider.speakspeed) });
    }
    if (rider.shake !== 1) return;
    if (!arriving) return vibrate(THREE_PULSES);
    // Two arrivals in one round end in a single long vibration, a second after the later one.
    clearTimeout(waiting);
    waiting = setTimeout(() => vibrate(LONG), CHIME_MS);
  },

  silence(): void {
    clearTimeout(waiting);
    vibration.cancel();
    BaiduTts.stopspeak();
  },
};
