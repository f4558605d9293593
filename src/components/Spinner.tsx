import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';

interface Props {
  text: string;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** Something turns, and the text under it says what the rider is waiting for. */
export const Spinner = ({ text, color, style }: Props) => (
  <View style={[styles.box, style]}>
    <ActivityIndicator size="large" color={color} aria-hidden />
    {!!text && <Text style={[styles.text, { color }]}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: s(12) },
  text: { fontSize: s(16) },
});
