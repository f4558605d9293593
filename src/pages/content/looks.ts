import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Forms of `formatTime`. */
export const DAY = 'YYYY年MM月DD日';
export const MINUTE = 'YYYY-MM-DD HH:mm';

/** What the screens of this feature have in common. */
export const looks = StyleSheet.create({
  greyPage: { flex: 1, backgroundColor: colors.background },
  /** The lines of a `RowCard`. */
  lines: { flex: 1, gap: s(6) },
  headline: { flexShrink: 1, fontSize: s(16), fontWeight: '500' },
  small: { fontSize: s(12), color: colors.faintText },
  headerButton: {
    minHeight: s(50),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(16),
  },
  headerText: { fontSize: s(14), color: colors.primary },
});
