import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The kinds of text on a campaign's panels, and the ways they stand beside each other. */
export const texts = StyleSheet.create({
  /** The one number of a panel. */
  total: { fontSize: s(32), fontWeight: 'bold', textAlign: 'center' },
  figure: { fontSize: s(22), fontWeight: 'bold' },
  strong: { fontSize: s(15), fontWeight: 'bold' },
  plain: { fontSize: s(14) },
  note: { fontSize: s(12), color: colors.secondaryText },
  struck: { fontSize: s(12), textDecorationLine: 'line-through', color: colors.faintText },
  centred: { textAlign: 'center' },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: s(10) },
  middleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s(10) },
  stack: { alignItems: 'center', gap: s(6) },
  /** Takes the room that its row leaves. */
  fill: { flex: 1, gap: s(4) },
});
