/*
 * Draws a line as a small button with its number and, where it has one, a badge in the corner. The
 * badge also colours the border and the ground. The spoken label joins the line's name and the
 * badge's text, leaving out what is empty, so a blind rider hears the badge too.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import type { LineBadge } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { lineName } from '../lines/lineName';

interface Props {
  lineNum?: string | null;
  /**
   * With null the chip keeps the plain colours of `styles.chip`.
   */
  badge: LineBadge | null;
  onPress: () => Promise<void>;
}

/** A line to change to. */
export const LineChip = ({ lineNum, badge, onPress }: Props) => (
  <Button
    label={[lineName(lineNum), badge?.smallText].filter(Boolean).join('，')}
    onPress={onPress}
    style={[
      styles.chip,
      badge && { borderColor: badge.color, backgroundColor: badge.secondaryColor },
    ]}
  >
    <Text style={styles.number}>
      {lineNum}
      <Text style={styles.unit}>路</Text>
    </Text>
    {badge && (
      <Text style={[styles.badge, { backgroundColor: badge.color }]}>{badge.smallText}</Text>
    )}
  </Button>
);

/**
 * The badge lies over the top right corner and takes no room from the number. `overflow: 'hidden'`
 * on the chip cuts it to the rounded corner.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: s(70),
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(12),
    borderWidth: 1,
    borderRadius: s(6),
    overflow: 'hidden',
    borderColor: colors.line,
    backgroundColor: colors.background,
  },
  number: { fontSize: s(20), fontWeight: 'bold' },
  unit: { fontSize: s(11), fontWeight: 'normal' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: s(3),
    borderBottomLeftRadius: s(5),
    overflow: 'hidden',
    fontSize: s(9),
    lineHeight: s(13),
    color: colors.surface,
  },
});
