/*
 * Centres an optional picture, a text and optional content, for places where a list or section is
 * empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  picture?: ImageRequireSource;
  text: string;
  /**
   * Drawn under the text, such as the booking button on the reservations screen.
   */
  children?: ReactNode;
}

/** Stands in a section that has nothing to show. */
export const Nothing = ({ picture, text, children }: Props) => (
  <View style={styles.box}>
    {!!picture && <Mark source={picture} width={s(112)} height={s(88)} />}
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

/**
 * The box grows into the free height of its parent; without that, centring would have no room to
 * work vertically.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: s(8), padding: s(12) },
  text: { fontSize: s(14), lineHeight: s(24), textAlign: 'center', color: colors.faintText },
});
