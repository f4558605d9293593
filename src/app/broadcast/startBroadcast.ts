import { toastUtil } from '@/components/overlay/toast';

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

/** Silence would tell a blind rider that no bus is coming. */
function tellFailure(error: unknown): void {
  console.warn('The broadcast did not start', error);
  toastUtil.fail('语音播报开启失败，请稍后再试');
}

export function startBroadcast(): void {
  eventBus.addListener(
    'openVoiceBroadcast',
    (lines) => void voiceBroadcast.showNotice(lines).catch(tellFailure),
  );
  eventBus.addListener('closeOldVoiceBroadcas', voiceBroadcast.stopRounds);
  eventBus.addListener('unWarning', () => void voiceBroadcast.dropNotice());
  eventBus.addListener('closeVoiceBroadcas', () => void leaveVoiceMode());
}
