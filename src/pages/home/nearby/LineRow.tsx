/*
 * Draws a line as one button: name, tags and direction on the left, the two arrivals on the right.
 * The values come ready made from a LineView, and the same ones make up the label for screen
 * readers. A press hands the line's own identifiers to the parent, so one handler can serve many
 * rows.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { LineTag } from '@/components/LineTag';
import { Mark } from '@/components/Mark';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { LineView } from './lineView';

/**
 * The view's fields are separate props because memo compares props one by one: a newly built view
 * with equal values draws nothing again. The badge, an object, and onPress must keep their
 * identity for that.
 */
interface Props extends LineView {
  onPress: (lineUuid: string, lineNum?: string) => void | Promise<void>;
}

/** The placeholders are as high, so that nothing moves when the lines come. */
export const ROW_HEIGHT = s(64);

/**
 * Used for the tag and for the label, so that both say the same.
 */
const PAID_TWICE = '上下车刷卡';

/**
 * Absent parts are undefined, false or empty, and the filter drops them, so no stray commas are
 * read. The word for an accessible vehicle comes right after its time, which tells the listener
 * which of the two is meant.
 */
const spoken = (line: LineView) =>
  [
    line.name,
    line.badge?.smallText,
    line.isPaidTwice && PAID_TWICE,
    line.direction,
    line.first,
    line.isFirstAccessible && '无障碍',
    line.second,
    line.isSecondAccessible && '无障碍',
  ]
    .filter(Boolean)
    .join('，');

/** A line at a station: where it goes, and when the next two vehicles come. */
export const LineRow = memo(function LineRow({ onPress, ...line }: Props) {
  return (
    <Button
      label={spoken(line)}
      onPress={() => onPress(line.lineUuid, line.s2eNum)}
      style={styles.row}
    >
      <View style={styles.line}>
        <View style={styles.title}>
          <Text style={styles.name}>{line.name}</Text>
          <LineTag state={line.badge} />
          {line.isPaidTwice && <Tag text={PAID_TWICE} colour="#007eff" />}
        </View>
        <Text style={styles.direction} numberOfLines={1}>
          {line.direction}
        </Text>
      </View>
      <View>
        <View style={styles.arrival}>
          <Text style={styles.first}>{line.first}</Text>
          {line.isLive && <LiveSignal />}
          {line.isFirstAccessible && <Wheelchair />}
        </View>
        <View style={styles.arrival}>
          <Text style={styles.second}>{line.second}</Text>
          {line.isSecondAccessible && <Wheelchair />}
        </View>
      </View>
      <Mark source={imgs.common.arrow_right2} width={s(12)} style={styles.arrow} />
    </Button>
  );
});

/** The picture moves by itself, so that many of them cost no work. */
const LiveSignal = () => <Mark source={imgs.common.signal} width={s(6)} />;

const Wheelchair = () => <Mark source={imgs.common.accessibility} width={s(14)} />;

/**
 * Both columns are 46 high, 26 + 20 on the left and 24 + 22 on the right. With 12 of padding that
 * makes 58, which fits the minimum of 64; a row whose tags wrap grows beyond it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: s(6),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  line: { flex: 1 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(4) },
  name: { fontSize: s(18), lineHeight: s(26), fontWeight: '600' },
  direction: { fontSize: s(13), lineHeight: s(20), color: colors.secondaryText },
  arrival: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: s(3) },
  first: { fontSize: s(16), lineHeight: s(24), fontWeight: '600', color: colors.primary },
  second: { fontSize: s(14), lineHeight: s(22), color: colors.faintText },
  arrow: { marginLeft: s(12) },
});
