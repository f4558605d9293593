/*
 * Draws one tappable row: an icon, a name with an optional discount tag, the optional ends of a
 * line beneath it and an optional icon at the far side. What the row shows as text is also joined
 * into a single label for the button, so picture and label have to be changed together.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { LineEnds } from './LineEnds';

interface Props {
  icon: ImageSourcePropType;
  /**
   * Set larger and in bold when `ends` is given too.
   */
  name: string;
  /** First and last stop of a line. */
  ends?: [string, string];
  hasDiscount?: boolean;
  /** A tap leads to the ways there. */
  isDestination?: boolean;
  onPress: () => void | Promise<void>;
}

/** A line, a station or a place. */
export function FoundEntry({ icon, name, ends, hasDiscount, isDestination, onPress }: Props) {
  // Absent parts are false or undefined here and are filtered out below, so no stray commas
  // remain: "12路" without a discount, with ends A and B, becomes "12路，A - B".
  const spoken = [name, hasDiscount && discount.smallText, ends?.join(' - ')];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={[styles.name, !!ends && styles.number]}>{name}</Text>
          <LineTag state={hasDiscount && discount} />
        </View>
        {ends && <LineEnds line={{ startName: ends[0], endName: ends[1] }} isSmall />}
      </View>
      {isDestination && <Image source={imgs.routedetail.daohang} style={styles.icon} />}
    </Button>
  );
}

/**
 * `texts` takes the width that is left, which pushes the last icon to the edge; long names wrap
 * and the row grows beyond its minimum height.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: s(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingHorizontal: s(14),
    paddingVertical: s(8),
    backgroundColor: colors.surface,
  },
  icon: { width: s(20), height: s(20) },
  texts: { flex: 1, gap: s(2) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(8) },
  name: { flexShrink: 1, fontSize: s(16) },
  number: { fontSize: s(20), fontWeight: 'bold' },
});
