import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The looks of the screens for older riders. */
export const large = StyleSheet.create({
  text: { fontSize: s(20) },
  centred: { fontSize: s(20), textAlign: 'center' },
  card: {
    paddingHorizontal: s(12),
    paddingVertical: s(4),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  /** A value that has no room beside its label goes below it. */
  row: {
    minHeight: s(48),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: s(8),
  },
  value: { flex: 1, minWidth: 0, fontSize: s(20), textAlign: 'right' },
  link: { minHeight: s(48), alignSelf: 'center', justifyContent: 'center' },
  linkText: { fontSize: s(20), color: colors.primary, textDecorationLine: 'underline' },
});
