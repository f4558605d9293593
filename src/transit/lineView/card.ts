import type { ViewStyle } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The panels of a line's screen. */
export const card: ViewStyle = {
  marginHorizontal: s(12),
  marginTop: s(10),
  paddingHorizontal: s(12),
  paddingVertical: s(12),
  borderRadius: s(10),
  backgroundColor: colors.surface,
};
