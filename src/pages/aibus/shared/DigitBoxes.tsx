/*
 * Shows the time left as a title followed by single digits in boxes, each pair closed by its unit.
 * The object's keys give both the units and their order, days first, and each number's text from
 * twoDigits is split into characters, one box apiece. The outer View carries the whole sentence as
 * its label, and the drawn boxes sit inside Unspoken.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { twoDigits, type TimeLeft } from '@/components/CountdownTimer';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

import { look, tints } from './look';

/** The days, hours and minutes up to a departure. A blind rider hears them as one sentence. */
export const DigitBoxes = ({ title, left: { d, h, m } }: { title: string; left: TimeLeft }) => (
  <View accessible role="timer" aria-label={`${title}${d}天${h}时${m}分`} style={look.fill}>
    <Unspoken style={styles.row}>
      <Text style={[look.detail, styles.title]}>{title}</Text>
      {Object.entries({ 天: d, 时: h, 分: m }).map(([unit, number]) => (
        <Fragment key={unit}>
          {[...twoDigits(number)].map((digit, place) => (
            <Text key={place} style={styles.digit}>
              {digit}
            </Text>
          ))}
          <Text style={look.detail}>{unit}</Text>
        </Fragment>
      ))}
    </Unspoken>
  </View>
);

/**
 * Boxes have a minimum width, not a fixed one, so larger letters can widen them, and the row wraps
 * when space runs out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(3) },
  title: { marginRight: s(4) },
  digit: {
    minWidth: s(18),
    paddingVertical: s(2),
    borderRadius: s(4),
    overflow: 'hidden',
    fontSize: s(14),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: tints.deepBlue,
  },
});
