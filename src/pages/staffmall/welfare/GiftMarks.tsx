import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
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

/** What a gift set would cost in a shop, in the upper right corner of its picture. */
export function PriceTag({ set }: { set: Mission | undefined }) {
  const price = set?.codeDicJs?.price;
  if (typeof price !== 'number' && typeof price !== 'string') return null;
  return (
    <View style={styles.tag}>
      <Text style={styles.price}>市场零售价：{price}元</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: s(44), alignItems: 'center', justifyContent: 'center', borderRadius: s(22) },
  closed: { backgroundColor: colors.placeholder },
  open: { backgroundColor: colors.blue },
  reserved: { backgroundColor: colors.primary },
  faded: { opacity: 0.7 },
  text: { fontSize: s(15), fontWeight: '500', color: colors.surface },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: s(8),
    paddingVertical: s(3),
    borderBottomLeftRadius: s(10),
    backgroundColor: colors.primary,
  },
  price: { fontSize: s(11), color: colors.surface, textDecorationLine: 'line-through' },
});
