import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { look, tints } from './look';

interface Props {
  title: string;
  above?: string;
  below: string;
  /** What a blind rider hears in place of the title and the line below. */
  label?: string;
  checked: boolean;
  disabled?: boolean;
  /** Its ground while it is chosen. */
  tint?: string;
  onPress: () => void;
}

/** A day, a departure or a passenger in a row of them. */
export function ChoiceChip({ title, above, below, label, tint = tints.deepBlue, ...props }: Props) {
  const ink = props.checked && styles.white;
  return (
    <Button
      {...props}
      role="radio"
      label={label ?? `${title}，${below}`}
      style={[
        styles.chip,
        props.checked && { backgroundColor: tint },
        props.disabled && look.dimmed,
      ]}
    >
      {!!above && <Text style={[styles.small, ink]}>{above}</Text>}
      <Text style={[look.title, ink]}>{title}</Text>
      <Text style={[styles.small, ink]}>{below}</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: s(62),
    alignItems: 'center',
    paddingHorizontal: s(10),
    paddingVertical: s(6),
    borderRadius: s(8),
    backgroundColor: '#F2F2F2',
  },
  small: { fontSize: s(12), color: colors.secondaryText },
  white: { color: colors.surface },
});
