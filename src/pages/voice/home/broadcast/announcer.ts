import type { NearbyStation } from '@/api/lineRecords';
import { broadcastSound } from '@/app/broadcast/broadcastSound';
import { eventBus } from '@/app/eventBus';
import type { BroadcastLine } from '@/app/events';
import { store } from '@/app/store';
import { BaiduTts } from '@/platform/BaiduTts';

/** The app's announcer as the tab reaches it: through the store and the event bus. */
export const announcer = {
  /** It speaks of no more buses, also when asked for one pass. In the background it can start again. */
  pause(): void {
    eventBus.emit('closeOldVoiceBroadcas');
    void store.delete('voiceBroadcastSta');
  },

  /** With its notice it loses the leave to work in the background. */
  end(): void {
    announcer.pause();
    eventBus.emit('unWarning');
  },

  /** Ends the last broadcast and stores the next, of which every bus may be announced again. */
  async prepare(station: NearbyStation, lines: BroadcastLine[]): Promise<void> {
    eventBus.emit('closeOldVoiceBroadcas');
    await Promise.all([
      store.delete('broadcastRecord'),
      store.save('voiceBroadcastSta', { ...station, stationName: station.stationName ?? '' }),
      store.save('voiceBroadcastLineList', lines),
    ]);
  },

  /** Only after `prepare`: its first pass reads the store at once. */
  start(lines: BroadcastLine[], confirmation: string[], speakspeed: string): void {
    broadcastSound.silence();
    confirmation.forEach((sentence) => BaiduTts.speak(sentence, { speakspeed }));
    eventBus.emit('openVoiceBroadcast', lines);
  },
};
