/*
 * Shows the head of a line's page: number and discount tag, the two ends, then hours and fare.
 * Hours appear when both first and last departure are known. The fare is compared with null, so a
 * price of 0 is still shown; with neither, the text is empty.
 */
import { StyleSheet, View } from 'react-native';

import type { LineDetail } from '@/api/lineRecords';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { LineEnds } from '@/transit/lines/LineEnds';
import { lineName } from '@/transit/lines/lineName';
import { s } from '@/utils/scaleSize';

/** Some lines have no hours, or no fare. */
const hoursAndFare = ({ lineStart, lineEnd, price }: LineDetail) =>
  [lineStart && lineEnd && `首 ${lineStart}  末 ${lineEnd}`, price != null && `票价: ${price}元`]
    .filter(Boolean)
    .join(' ');

interface Props {
  line: LineDetail;
  /** Changing to it costs less. */
  isDiscounted: boolean;
}

/**
 * Without a discount LineTag gets false in place of a state.
 */
export const LineTitle = ({ line, isDiscounted }: Props) => (
  <View style={styles.box}>
    <View style={styles.row}>
      <Text style={styles.number} role="heading">
        {lineName(line.s2eNum)}
      </Text>
      <LineTag state={isDiscounted && discount} />
    </View>
    <LineEnds line={line} />
    <Text style={styles.hours}>{hoursAndFare(line)}</Text>
  </View>
);

/**
 * The row wraps, so beside a long name the tag moves below instead of being squeezed.
 */
const styles = StyleSheet.create({
  box: { gap: s(4), paddingHorizontal: s(4), paddingBottom: s(14) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(8) },
  number: { fontSize: s(32), fontWeight: 'bold', color: colors.primary },
  hours: { fontSize: s(13), color: colors.secondaryText },
});
