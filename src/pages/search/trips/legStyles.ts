import { StyleSheet } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** What walks and rides have in common. */
export const legStyles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(6) },
  fact: { flexShrink: 1, fontSize: s(14) },
  icon: { width: s(18), height: s(18) },
  time: { color: colors.primary },
});
