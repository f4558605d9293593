import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The driverless bus is blue. What is planned, or over, is grey. */
export const tints = {
  blue: '#2A6CFE',
  /** For text and behind it: `blue` is a shade too light to be read. */
  deepBlue: '#1F5FEB',
  sky: '#28A9FF',
  paleBlue: '#E8EDFE',
  orange: '#BF5400',
  grey: '#999999',
  paleGrey: '#F0F0F0',
  ground: '#F7F7F7',
};

export const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: tints.ground },
  fill: { flex: 1 },
  cards: { gap: s(12), paddingHorizontal: s(15), paddingTop: s(8), paddingBottom: s(20) },
  card: {
    gap: s(8),
    padding: s(14),
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  title: { fontSize: s(16), fontWeight: 'bold' },
  /** Of a card, beside the badge in its corner. */
  name: { marginRight: s(56), fontSize: s(17), fontWeight: 'bold' },
  detail: { fontSize: s(13), color: colors.secondaryText },
  /** Over a card that is a button itself: no button may lie in another. */
  cardButtons: {
    position: 'absolute',
    right: s(14),
    bottom: s(14),
    flexDirection: 'row',
    gap: s(10),
  },
  dimmed: { opacity: 0.5 },
  /** Keeps its place. */
  unseen: { opacity: 0 },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: s(20),
    borderTopRightRadius: s(20),
    backgroundColor: colors.surface,
  },
  grip: {
    alignSelf: 'center',
    width: s(80),
    height: s(32),
    alignItems: 'center',
    justifyContent: 'center',
  },
  overMap: { position: 'absolute', top: 0, left: 0, right: 0 },
});
