import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { GiftState } from './gifts';

interface Props {
  state: GiftState;
  /** Of the set, for a blind rider who passes several. */
  name?: string | null;
  isFaded?: boolean;
  onPress: () => void;
}

/** Tells the state of a gift set. Only an open one takes a tap. */
export function GiftButton({ state, name, isFaded, onPress }: Props) {
  const text = state === 'reserved' ? '已预定' : '免费预订';
  return (
    <Button
      label={name ? `${text}，${name}` : text}
      disabled={state !== 'open'}
      onPress={onPress}
      style={[styles.button, styles[state], isFaded && state === 'open' && styles.faded]}
    >
      <Text style={styles.text}>{text}</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: s(44), alignItems: 'center', justifyContent: 'center', borderRadius: s(22) },
  closed: { backgroundColor: colors.placeholder },
  open: { backgroundColor: colors.blue },
  reserved: { backgroundColor: colors.primary },
  faded: { opacity: 0.7 },
  text: { fontSize: s(15), fontWeight: '500', color: colors.surface },
});
