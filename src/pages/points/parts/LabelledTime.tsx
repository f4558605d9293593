import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/Text';

interface Props {
  label: string;
  time: string;
  style: StyleProp<TextStyle>;
  timeStyle?: StyleProp<TextStyle>;
}

/** A time that has no room beside its label goes below it in one piece. */
export const LabelledTime = ({ label, time, style, timeStyle }: Props) => (
  <View accessible style={styles.row}>
    <Text style={style}>{label}</Text>
    <Text style={[style, timeStyle]}>{time}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
