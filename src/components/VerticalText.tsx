/*
 * Sets a string upright by putting a line break between its characters, after `lengthwaysBrackets`
 * has dealt with the brackets.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { lengthwaysBrackets } from '@/utils/lengthwaysBrackets';

import { Text } from './Text';

interface Props {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** A text from top to bottom. */
export const VerticalText = ({ children, style }: Props) => (
  <Text style={[styles.text, style]}>{[...lengthwaysBrackets(children)].join('\n')}</Text>
);

/**
 * Characters of different widths would otherwise line up at one edge.
 */
const styles = StyleSheet.create({ text: { textAlign: 'center' } });
