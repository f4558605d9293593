import { Picker } from '@react-native-picker/picker';
import { useContext, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { FontIncrement } from '../FontIncrement';
import { Sheet } from '../Sheet';
import { colors } from '../theme';
import { UIButton } from '../UIButton';

import { columnsOf, type PickerColumn, type PickerOption } from './columnsOf';

interface Props {
  visible: boolean;
  title: string;
  /** One for each column: what a blind rider hears. */
  names: readonly string[];
  /** The first column; each further one holds the `children` of the choice before it. */
  options: readonly PickerOption[];
  /** Where the columns stand each time it opens. */
  value?: readonly string[];
  /** With one option for each column. The owner closes it. */
  onConfirm: (chosen: PickerOption[]) => void;
  onCancel: () => void;
  /** Of "确定", for a feature with a colour of its own. */
  tint?: string;
}

/** A sheet with columns that depend on each other: year and month, day and departure, a region. */
export function ColumnPicker({ visible, names, options, value = [], ...props }: Props) {
  const [turned, setTurned] = useState<(string | undefined)[]>();
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setTurned(undefined);
  }

  const columns = columnsOf(options, turned ?? value, names.length);
  const chosen = columns.flatMap((column) => column.chosen ?? []);
  const turn = (place: number, to: string) =>
    setTurned(columns.map((column, index) => (index === place ? to : column.chosen?.value)));

  return (
    <Sheet visible={visible} title={props.title} onRequestClose={props.onCancel}>
      <View style={styles.row}>
        {columns.map((column, place) => (
          <Wheel key={place} name={names[place]!} {...column} onTurn={(to) => turn(place, to)} />
        ))}
      </View>
      <View style={styles.row}>
        <UIButton
          title="取消"
          onPress={props.onCancel}
          containerStyle={[styles.button, styles.cancel]}
          titleStyle={[styles.caption, styles.cancelCaption]}
        />
        <UIButton
          title="确定"
          disabled={chosen.length < names.length}
          onPress={() => (visible ? props.onConfirm(chosen) : undefined)}
          containerStyle={[styles.button, { backgroundColor: props.tint ?? colors.primary }]}
          titleStyle={styles.caption}
        />
      </View>
    </Sheet>
  );
}

interface WheelProps extends PickerColumn {
  name: string;
  onTurn: (value: string) => void;
}

function Wheel({ name, options, chosen, onTurn }: WheelProps) {
  const font = { fontSize: s(16) + useContext(FontIncrement), color: colors.text };
  return (
    <View style={styles.column}>
      <Picker
        // On phones the picker passes on only this name.
        accessibilityLabel={name}
        prompt={name}
        enabled={options.length > 0}
        selectedValue={chosen?.value}
        onValueChange={onTurn}
        style={[styles.wheel, font]}
        itemStyle={font}
      >
        {options.map(({ label, value }) => (
          <Picker.Item key={value} label={label} value={value} />
        ))}
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: s(12), paddingHorizontal: s(16), paddingVertical: s(12) },
  column: { flex: 1, overflow: 'hidden', borderRadius: s(10), backgroundColor: colors.background },
  // An iPhone's wheel brings its own height.
  wheel: Platform.select({
    ios: {},
    default: {
      minHeight: s(54),
      marginHorizontal: s(6),
      borderWidth: 0,
      backgroundColor: colors.background,
    },
  }),
  button: { flex: 1, height: s(46) },
  cancel: { backgroundColor: colors.background },
  caption: { fontSize: s(16) },
  cancelCaption: { color: colors.text },
});
