/*
 * Offers a button that emits two closing events on the event bus, provided the stored
 * `ISBindPerson` was 1 when the component mounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { store } from '@/app/store';
import { UIButton } from '@/components/UIButton';

function leave(): void {
  eventBus.emit('closeOldVoiceBroadcas');
  eventBus.emit('closeVoiceBroadcas');
}

/** The way back from the voice mode, while it is on. */
export function VoiceModeExit() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    // `Number` lets 1 and '1' both count; a missing value becomes 0 or NaN, so no button appears.
    void store.get('ISBindPerson').then((mode) => setIsOn(Number(mode) === 1));
  }, []);
  if (!isOn) return null;
  return <UIButton title="退出语音播报" plain onPress={leave} containerStyle={styles.button} />;
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
