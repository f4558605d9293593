import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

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

interface TitlePart {
  text: string;
  isMarked: boolean;
}

const PATTERN_SIGNS = /[\\^$.*+?()[\]{}|]/g;

/** Cuts a title around each place where the searched text stands, in whichever case. */
export function highlight(title: string, searched: string): TitlePart[] {
  if (!searched) return [{ text: title, isMarked: false }];
  const literally = searched.replace(PATTERN_SIGNS, '\\$&');
  return title
    .split(new RegExp(`(${literally})`, 'i'))
    .map((text, index) => ({ text, isMarked: index % 2 === 1 }))
    .filter(({ text }) => text);
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: s(16), color: '#000000' },
  marked: { color: colors.primary },
});
