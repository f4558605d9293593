/*
 * Shows one centred line about a draw in an inset box, with an optional bold title above it. The
 * caller words the text for either case.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { Inset } from '../../kit/looks/Panel';

interface Props {
  title?: string;
  /**
   * Only changes the colour, so it has to be worked out together with `text`.
   */
  takesPart: boolean;
  text: string;
}

/** Whether the rider takes part in the draw that the operator holds afterwards. */
export const DrawLine = ({ title, takesPart, text }: Props) => (
  <Inset>
    {!!title && <Text style={styles.title}>{title}</Text>}
    <Text style={[styles.text, takesPart && styles.takingPart]}>{text}</Text>
  </Inset>
);

const styles = StyleSheet.create({
  title: { fontSize: s(15), fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: s(13), textAlign: 'center', color: colors.secondaryText },
  takingPart: { color: colors.primary },
});
