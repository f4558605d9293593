import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { highlight } from './highlight';

interface Props {
  title: string;
  /** The text that was searched for. */
  searchVal: string;
  numberOfLines?: number;
}

/** A title with what the rider was looking for marked in it. */
export const HighlightText = ({ title, searchVal, numberOfLines }: Props) => (
  <Text style={styles.title} numberOfLines={numberOfLines}>
    {highlight(title, searchVal).map(({ text, isMarked }, index) => (
      <Text key={index} style={isMarked && styles.marked}>
        {text}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: s(16), color: '#000000' },
  marked: { color: colors.primary },
});
