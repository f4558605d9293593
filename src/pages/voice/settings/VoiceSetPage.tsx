/*
 * Lays out the voice settings and joins their controls to one draft held by useVoiceSettings. The
 * controls hand partial changes to the same `change`, which merges them into the draft, and the
 * save button alone writes it to the store. After a save a short confirmation appears before the
 * hook leads back.
 */
import { StyleSheet } from 'react-native';

import type { NearbyStation } from '@/api/lineRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { PromptBox } from '../PromptBox';

import { PickerRow } from './PickerRow';
import { repeatsPicker, speedPicker, stopsPicker } from './pickers';
import { ScopeRows } from './ScopeRows';
import { ShakeRow } from './ShakeRow';
import { useVoiceSettings } from './useVoiceSettings';

/** What is announced, and how. */
export function VoiceSetPage({ route }: ScreenProps<{ station?: NearbyStation } | undefined>) {
  // The page may be opened without params. The first group's title then ends at its colon, and
  // saving leaves the stored station as it was.
  const station = route.params?.station;
  // `settings` is missing until the store has been read, so controls and save button appear
  // together only then, and no change can be made to an absent draft.
  const { settings, change, onSaveSetting, isSaved, hideSaved } = useVoiceSettings(station);
  return (
    <ListPage title="语音播报设置">
      {settings && (
        <>
          <ListGroup title={`当前提醒站点：${station?.stationName ?? ''}`}>
            <PickerRow picker={stopsPicker} settings={settings} onChange={change} />
          </ListGroup>
          <ScopeRows broadcastType={settings.broadcastType} onChange={change} />
          <ListGroup>
            <ShakeRow shake={settings.shake} onChange={change} />
            <PickerRow picker={repeatsPicker} settings={settings} onChange={change} />
            <PickerRow picker={speedPicker} settings={settings} onChange={change} />
          </ListGroup>
          <UIButton title="保存" plain onPress={onSaveSetting} containerStyle={styles.save} />
        </>
      )}
      {isSaved && (
        <PromptBox text="保存成功" fontSize={s(18)} clostTime={500} onClose={hideSaved} />
      )}
    </ListPage>
  );
}

const styles = StyleSheet.create({ save: { alignSelf: 'center' } });
