import { ProgressBar, type ProgressBarProps } from '@/components/ProgressBar';
import { colors } from '@/components/theme';

import { useTheme } from './Themed';

/** A bar in the campaign's colour. It needs a `track` where it does not lie on a tinted block. */
export function ThemedBar(props: Omit<ProgressBarProps, 'colour'>) {
  return <ProgressBar track={colors.surface} {...props} colour={useTheme().accent} />;
}
