/*
 * Gives the list of lines and the detail screen their common pieces, so that a line looks alike on
 * both. EndStops takes a SpecialLineItem, which a SpecialLineDetail extends, so a card and a
 * loaded detail both fit.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SpecialLineItem } from './specialLineItems';

/**
 * getLineTag() gives the empty text for a line without an offer; then nothing is drawn, not even
 * an empty badge.
 */
export const OfferTag = ({ tag }: { tag: string }) =>
  tag ? <Text style={styles.tag}>{tag}</Text> : null;

/** The first stop above the last. */
export const EndStops = ({ line }: { line: SpecialLineItem }) => (
  <View style={styles.ends}>
    <View style={styles.stop}>
      <View style={[styles.dot, styles.start]} />
      <Text style={styles.name}>{line.startStation}</Text>
    </View>
    <View style={styles.link} />
    <View style={styles.stop}>
      <View style={styles.dot} />
      <Text style={styles.name}>{line.endStation}</Text>
    </View>
  </View>
);

export const SectionTitle = ({ text }: { text: string }) => (
  <Text style={styles.title} role="heading">
    {text}
  </Text>
);

/**
 * Shared by the cards of both screens: a change here moves them all.
 */
export const lineStyles = StyleSheet.create({
  card: { gap: s(10), padding: s(12), borderRadius: s(10), backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: s(10) },
  price: { fontSize: s(22), fontWeight: 'bold', color: colors.primary },
});

/**
 * The link sits under the middle of the dots: a margin of 3 and half its width of 2 make 4, half
 * of a dot's 8. The start style comes after dot in the list and so replaces only its colour.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: s(8),
    paddingVertical: s(2),
    borderRadius: s(4),
    overflow: 'hidden',
    fontSize: s(12),
    color: '#a34a00',
    backgroundColor: '#fef0e3',
  },
  ends: { flex: 1 },
  stop: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  dot: { width: s(8), height: s(8), borderRadius: s(4), backgroundColor: colors.text },
  start: { backgroundColor: colors.primary },
  link: { width: s(2), height: s(4), marginLeft: s(3), backgroundColor: '#dddddd' },
  name: { flex: 1, fontSize: s(15) },
  title: { fontSize: s(17), fontWeight: 'bold' },
});
