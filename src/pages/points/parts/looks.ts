import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Behind what is chosen, or due. */
export const PALE_RED = '#FBE9EA';

/** What the screens of the points centre and its malls have in common. */
export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  cards: { gap: s(10), padding: s(12), paddingTop: s(4) },
  card: { gap: s(12), padding: s(14), borderRadius: s(12), backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  fill: { flex: 1 },
  /** Texts below each other, beside a picture. */
  lines: { flex: 1, gap: s(5) },
  title: { fontSize: s(16), fontWeight: 'bold' },
  name: { fontSize: s(15), fontWeight: 'bold' },
  text: { fontSize: s(14) },
  note: { fontSize: s(12), color: colors.faintText },
  struck: { fontSize: s(12), color: colors.faintText, textDecorationLine: 'line-through' },
  price: { fontSize: s(15), fontWeight: 'bold', color: colors.primary },
  bigPrice: { fontSize: s(20), fontWeight: 'bold', color: colors.primary },
  accent: { color: colors.primary },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: '#e5e5e5' },
  /** Which picture of how many, at their right edge. */
  counter: {
    position: 'absolute',
    right: s(10),
    paddingHorizontal: s(10),
    paddingVertical: s(2),
    borderRadius: s(12),
    overflow: 'hidden',
    fontSize: s(12),
    color: colors.surface,
    backgroundColor: colors.notice,
  },
  /** Stays at the bottom of the screen. */
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(10),
    paddingHorizontal: s(16),
    paddingVertical: s(12),
    backgroundColor: colors.surface,
  },
  grey: { backgroundColor: colors.faintText },
});
