import { eventBus } from '../eventBus';
import { routerHelper } from '../navigation/routerHelper';
import { store } from '../store';

import { broadcastSound } from './broadcastSound';
import { voiceBroadcast } from './voiceBroadcast';

/** The main frame shows the ordinary home tab only once the mark of the voice mode is gone. */
async function leaveVoiceMode(): Promise<void> {
  broadcastSound.silence();
  await store.delete('ISBindPerson');
  routerHelper.replace({ name: 'MainTabPage' });
}

export function startBroadcast(): void {
  eventBus.addListener('openVoiceBroadcast', (lines) => void voiceBroadcast.open(lines));
  eventBus.addListener('closeOldVoiceBroadcas', voiceBroadcast.close);
  eventBus.addListener('closeVoiceBroadcas', () => void leaveVoiceMode());
}
