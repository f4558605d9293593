/*
 * Draws the two cards of a line's sheet: its fare with the coupon, and its length with the
 * departure times. Both get a detail whose unknown texts are empty and leave most of those out, so
 * they can be drawn before the server has answered and fill up later. Nothing is decided here
 * about the coupon: the caller gives the button's text and, where a coupon can be had, its
 * handler, whose presence also turns the button from grey to red.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { PillButton } from '@/components/Pill';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { isReduced, type SpecialLineDetail } from './specialLineDetail';
import { EndStops, lineStyles, OfferTag } from './lineParts';

interface Props {
  /**
   * The price is compared with the empty text and not tested for truth, so a fare of 0 still shows
   * as ¥0. With an originPrice of 2 beside it, isReduced() holds and ¥2 follows, struck through.
   */
  detail: SpecialLineDetail;
  takeText: string;
  /** Without it the coupon can't be taken now. */
  onTake?: () => Promise<void>;
}

/** The line, its fare and its free coupon. */
export const FareCard = ({ detail, takeText, onTake }: Props) => (
  <View style={lineStyles.card}>
    <View style={lineStyles.row}>
      {!!detail.lineName && (
        <Text style={styles.name} role="heading">
          {detail.lineName}
        </Text>
      )}
      <OfferTag tag={detail.tag} />
    </View>
    <View style={lineStyles.row}>
      <EndStops line={detail} />
      {detail.price !== '' && <Text style={lineStyles.price}>¥{detail.price}</Text>}
      {isReduced(detail) && (
        <Text style={styles.usual} aria-label={`原价${detail.originPrice}元`}>
          ¥{detail.originPrice}
        </Text>
      )}
    </View>
    <View style={[lineStyles.row, styles.coupon]}>
      <RemoteImage source={imgs.specialLine.coupon} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.couponName}>免费乘车券</Text>
        <Text style={styles.small}>仅限{detail.lineName}使用</Text>
      </View>
      <PillButton text={takeText} tone={onTake ? 'red' : 'grey'} onPress={onTake} />
    </View>
  </View>
);

/** How long the line is and when it runs, as far as that is known. */
export function TimesCard({ detail }: { detail: SpecialLineDetail }) {
  const { lineLength, singleTime, departTime } = detail;
  // Filtering first avoids a stray separator: 12 km and 40 minutes give "单程12公里 | 单程时间40分钟", and
  // the length alone gives "单程12公里".
  const length = [lineLength, singleTime].filter(Boolean).join(' | ');
  // All three texts are empty until the detail has loaded; without this an empty card would stand
  // in the sheet.
  if (!length && !departTime) return null;
  // The double negation matters: an empty text left as a child of a View is an error in React
  // Native, while false is skipped.
  return (
    <View style={[lineStyles.card, styles.facts]}>
      {!!length && (
        <View accessible style={styles.length}>
          <Text style={[styles.fact, styles.label]}>线路长度</Text>
          <Text style={styles.fact}>{length}</Text>
        </View>
      )}
      {!!departTime && (
        <Text style={styles.fact}>
          <Text style={styles.label}>发车时间：</Text>
          {departTime}
        </Text>
      )}
    </View>
  );
}

/**
 * The name may shrink, so a long one wraps instead of pushing the tag out. Its hidden overflow
 * clips the background to the round corners, which iOS needs for a Text.
 */
const styles = StyleSheet.create({
  name: {
    flexShrink: 1,
    paddingHorizontal: s(10),
    paddingVertical: s(3),
    borderRadius: s(6),
    overflow: 'hidden',
    fontSize: s(16),
    fontWeight: 'bold',
    color: colors.surface,
    backgroundColor: colors.primary,
  },
  usual: { fontSize: s(14), textDecorationLine: 'line-through', color: colors.faintText },
  coupon: {
    paddingVertical: s(6),
    paddingHorizontal: s(10),
    borderRadius: s(8),
    backgroundColor: '#fbe9ea',
  },
  picture: { width: s(44), height: s(44) },
  texts: { flex: 1 },
  couponName: { fontSize: s(15), fontWeight: 'bold' },
  small: { fontSize: s(12), color: colors.secondaryText },
  facts: { gap: s(6) },
  length: { flexDirection: 'row', flexWrap: 'wrap', columnGap: s(6) },
  fact: { fontSize: s(14) },
  label: { color: colors.faintText },
});
