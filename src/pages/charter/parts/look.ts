import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The ground of whatever is chosen. */
export const PALE_PRIMARY = '#FBE9EA';

/** What the charter screens have in common. */
export const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: { backgroundColor: colors.surface },
  card: { borderRadius: s(12), overflow: 'hidden', backgroundColor: colors.surface },
  /** Behind all of a card. */
  ground: { position: 'absolute', width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  fill: { flex: 1 },
  caption: { fontSize: s(12), color: colors.secondaryText },
  price: { fontSize: s(16), fontWeight: 'bold', color: colors.primary },
  /** A text that can be tapped, with room for a thumb. */
  textButton: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(15) },
});
