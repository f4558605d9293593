/*
 * Draws one small word in the surface colour on a rounded ground whose colour the caller picks.
 */
import { StyleSheet } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';
import { colors } from './theme';

/** A short word on a coloured ground. */
export const Tag = ({ text, colour }: { text: string; colour: string }) => (
  <Text style={[styles.tag, { backgroundColor: colour }]}>{text}</Text>
);

/**
 * `overflow` clips the ground to the round corners, which iOS needs for a text.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: s(4),
    paddingVertical: s(1),
    borderRadius: s(3),
    overflow: 'hidden',
    fontSize: s(10),
    color: colors.surface,
  },
});
