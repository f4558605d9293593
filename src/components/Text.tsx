import { useContext } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

import { FontIncrement } from './FontIncrement';
import { colors } from './theme';

const BASE_SIZE = 14;

/** Every text of the app: it follows the rider's font setting. */
export function Text({ style, ...props }: TextProps) {
  const increment = useContext(FontIncrement);
  const { fontSize = BASE_SIZE } = StyleSheet.flatten([styles.text, style]);
  return <PlainText {...props} style={[styles.text, style, { fontSize: fontSize + increment }]} />;
}

const styles = StyleSheet.create({
  text: { fontSize: BASE_SIZE, color: colors.text },
});
