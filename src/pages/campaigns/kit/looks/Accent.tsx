/*
 * Colours its text with the theme's accent, which comes last in the style list and so wins over a
 * colour in the `style` passed in.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/Text';

import { texts } from './texts';
import { useTheme } from './Themed';

interface Props {
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** Text in the campaign's own colour. */
export function Accent({ style = texts.strong, children }: Props) {
  const { accent } = useTheme();
  return <Text style={[style, { color: accent }]}>{children}</Text>;
}
