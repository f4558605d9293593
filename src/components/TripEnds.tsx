/*
 * Lays out two buttons, one above the other, between a picture of the path and a swap icon. The
 * labels come from the caller, and the icon only calls `onSwap`, so the caller has to exchange the
 * two ends and render again.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Icon } from './Icon';
import { colors } from './theme';

/**
 * Spread as a whole into a `Button`, so the field names have to match the props of that component.
 */
interface End {
  label: string;
  /** Leads to the choice of this end. */
  onPress: () => void;
}

interface Props {
  start: End;
  end: End;
  onSwap: () => void | Promise<void>;
}

/** Where a trip begins and where it ends. */
export const TripEnds = ({ start, end, onSwap }: Props) => (
  <View style={styles.card}>
    <Image source={imgs.home.path_bg} style={styles.path} resizeMode="contain" />
    <View style={styles.rows}>
      <Button {...start} style={styles.row} textStyle={styles.text} />
      <Button {...end} style={[styles.row, styles.next]} textStyle={styles.text} />
    </View>
    <Icon source={imgs.home.refreshIcon2} label="交换起点和终点" onPress={onSwap} width={s(24)} />
  </View>
);

/**
 * Two rows of at least s(56) have their middles s(56) apart. The path picture of s(62) is centred
 * beside them and so reaches from about one middle to the other; a new row height calls for a new
 * picture height.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: s(12),
    paddingLeft: s(12),
    paddingRight: s(6),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  path: { width: s(14), height: s(62) },
  rows: { flex: 1, marginHorizontal: s(12) },
  row: { minHeight: s(56), justifyContent: 'center', paddingVertical: s(4) },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  text: { fontSize: s(18) },
});
