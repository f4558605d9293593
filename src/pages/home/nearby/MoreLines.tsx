/*
 * Draws the foot of a station's card from the entry alone: a loading text, nothing, or a button to
 * unfold or fold the lines. What a press changes is left to the parent.
 */
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { FIRST_LINES, isLoadingMore, type StationEntry } from './StationEntry';

/** Ends a card whose station has more lines than it shows at first. */
export function MoreLines({ entry, onPress }: { entry: StationEntry; onPress: () => void }) {
  const { lines = [], showLength } = entry;
  // Comes before the button, so that nothing can be pressed while lines are awaited.
  if (isLoadingMore(entry)) return <Text style={[styles.bar, styles.text]}>加载中...</Text>;
  if (lines.length <= FIRST_LINES) return null;
  // With 5 lines a showLength of 4 still offers more, while 5 or 6 offers to fold.
  const isAll = showLength >= lines.length;
  const label = isAll ? '收起' : '查看更多';
  return (
    <Button label={label} onPress={onPress} style={styles.bar}>
      <Text style={styles.text}>{label}</Text>
      <Mark source={isAll ? imgs.home.up : imgs.home.down} width={s(12)} />
    </Button>
  );
}

/**
 * The loading text is itself the bar, so its line height equals the bar's height to centre the
 * words.
 */
const styles = StyleSheet.create({
  bar: {
    height: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  text: { fontSize: s(13), lineHeight: s(44), textAlign: 'center', color: colors.secondaryText },
});
