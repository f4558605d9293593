/*
 * Shows one setting with its present value and opens a dialog of radio buttons to change it. The
 * Picker brings the wording, the options and the name of the field, so one component serves
 * different settings. A choice goes up through onChange and closes the dialog; the row shows it
 * once the new settings come back down as a prop.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { VoiceBroadcastSettings } from '@/app/storeKeys';
import { Button } from '@/components/Button';
import { ListRow } from '@/components/ListRow';
import { RnModal } from '@/components/RnModal';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { Picker } from './pickers';

interface Props {
  picker: Picker;
  /**
   * Compared with the options by ===, so types must agree: the speed options are strings, being
   * keys from Object.entries, while the others are numbers.
   */
  settings: VoiceBroadcastSettings;
  onChange: (change: Partial<VoiceBroadcastSettings>) => void;
}

/** A setting's row, and the dialog in which it is chosen. */
export function PickerRow({ picker, settings, onChange }: Props) {
  const { label, title, field, options, cancel } = picker;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Changes the picker's own field alone: option 2 of stopsPicker gives { stationNumber: 2 }. The
  // compiler does not check the value against that field, so the picker's options must suit it.
  const choose = (value: number | string) => {
    onChange({ [field]: value });
    close();
  };
  // The spoken form is built from the shown one: 2次 is read as 已设置播报2次.
  const shown = picker.value(settings);
  return (
    <>
      <ListRow
        label={label}
        value={shown}
        spoken={picker.spoken(shown)}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <RnModal visible label={title} onRequestClose={close}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          {options.map(({ text, value }) => (
            <Button
              key={text}
              role="radio"
              label={text}
              checked={value === settings[field]}
              onPress={() => choose(value)}
              style={styles.option}
              textStyle={[styles.text, value === settings[field] && styles.chosen]}
            />
          ))}
          <Button
            label={cancel}
            onPress={close}
            style={styles.option}
            textStyle={[styles.text, styles.cancel]}
          />
        </RnModal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { padding: s(16), fontSize: s(18), fontWeight: 'bold', textAlign: 'center' },
  option: {
    minHeight: s(52),
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  text: { fontSize: s(16), textAlign: 'center' },
  chosen: { fontWeight: 'bold' },
  cancel: { color: colors.primary },
});
