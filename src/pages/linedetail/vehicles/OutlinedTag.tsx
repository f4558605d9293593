/*
 * Draws a text in a rounded frame, with border and letters in the same colour, so that one value
 * from the caller sets both.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

/** A short word in a thin frame. */
export const OutlinedTag = ({ text, colour }: { text: string; colour: string }) => (
  <Text style={[styles.tag, { borderColor: colour, color: colour }]}>{text}</Text>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: s(5),
    borderWidth: 1,
    borderRadius: s(4),
    fontSize: s(11),
    lineHeight: s(17),
  },
});
