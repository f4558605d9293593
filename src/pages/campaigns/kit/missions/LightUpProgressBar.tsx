/*
 * Sets a title, a bar in the campaign's colour and the bare figures side by side in one row, with
 * the same two numbers feeding both the bar and the text.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { ThemedBar } from '../looks/ThemedBar';
import { useTheme } from '../looks/Themed';

interface Props {
  title: string;
  num: number;
  total: number;
  /** Stands after the figures. */
  unit?: string;
}

/** The figures stand as they are, also where the first is the greater. */
export function LightUpProgressBar({ title, num, total, unit = '' }: Props) {
  const { accent } = useTheme();
  // `accessible` makes the row one stop for a screen reader. With 3 of 8 and no unit the text is
  // "3/8".
  return (
    <View style={styles.row} accessible>
      <Text style={[styles.title, { color: accent }]}>{title}</Text>
      <ThemedBar done={num} total={total} />
      <Text style={styles.count}>{`${num}/${total}${unit}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: s(10) },
  title: { fontSize: s(13), fontWeight: 'bold' },
  count: { fontSize: s(13) },
});
