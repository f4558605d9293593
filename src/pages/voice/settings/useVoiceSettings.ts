import { useEffect, useState } from 'react';

import type { NearbyStation } from '@/api/lineRecords';
import { defaultVoiceBroadcast } from '@/app/broadcast/initVoiceBroadcastSettings';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import type { VoiceBroadcastSettings } from '@/app/storeKeys';
import { useLatest } from '@/utils/latest';
import { pause } from '@/utils/pause';

/** For what the stored record lacks. */
const defaults: VoiceBroadcastSettings = { ...defaultVoiceBroadcast, stationNumber: 3 };

const CONFIRMATION_MS = 600;

/** The settings as the rider has chosen them so far. Nothing is stored before the save. */
export function useVoiceSettings(station?: NearbyStation) {
  /** Missing until the store is read. */
  const [settings, setSettings] = useState<VoiceBroadcastSettings>();
  const [isSaved, setIsSaved] = useState(false);
  const screen = useLatest();

  useEffect(() => {
    void store.get('voiceBroadcast').then((stored) => setSettings({ ...defaults, ...stored }));
  }, []);

  const onSaveSetting = async () => {
    if (!settings) return;
    await store.save('voiceBroadcast', settings);
    if (station) await store.save('voiceBroadcastStation', station);
    setIsSaved(true);
    await pause(CONFIRMATION_MS);
    // The broadcast follows what is saved, also where the rider has gone back already.
    eventBus.emit('editVoiceBroadcast');
    if (screen.isOpen() && routerHelper.stack().at(-1) === 'VoiceSetPage') routerHelper.goBack();
    setIsSaved(false);
  };

  return {
    settings,
    change: (change: Partial<VoiceBroadcastSettings>) =>
      setSettings((last) => last && { ...last, ...change }),
    onSaveSetting,
    isSaved,
    hideSaved: () => setIsSaved(false),
  };
}
