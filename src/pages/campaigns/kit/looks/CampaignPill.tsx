import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Pill, type PillLook } from '@/components/Pill';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { useTheme } from './Themed';

export interface CampaignPillProps {
  label: string;
  /** What a blind rider hears, where a page has several with this label. */
  name?: string;
  tone?: 'filled' | 'outline' | 'grey';
  size?: PillLook['size'];
  /** Without it the pill is no button, and only says how things stand. */
  onPress?: () => void | Promise<void>;
  disabled?: boolean;
}

const GREY = '#E6E6E6';

/** A campaign's button, or the label that stands in its place. */
export function CampaignPill({
  label,
  name = label,
  tone = 'filled',
  size = 'medium',
  ...tap
}: CampaignPillProps) {
  const { accent } = useTheme();
  const colours = {
    filled: { ground: accent, ink: colors.surface },
    outline: { ground: colors.surface, ink: accent, rim: accent },
    grey: { ground: GREY, ink: colors.secondaryText },
  }[tap.disabled ? 'grey' : tone];
  const face = <Pill text={label} tone={colours} size={size} />;
  const area = [styles.area, size === 'small' && styles.smallArea];
  if (!tap.onPress && !tap.disabled) return <View style={area}>{face}</View>;
  return (
    <Button label={name} {...tap} style={area}>
      {face}
    </Button>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'center' },
  /** Room for a thumb, which takes none from its neighbours. */
  smallArea: { paddingVertical: s(8), marginVertical: -s(8) },
});
