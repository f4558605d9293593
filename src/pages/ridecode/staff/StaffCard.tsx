/*
 * Draws a person's photo, name, staff number and card number over a background picture. It only
 * displays what it is given, and every personal field may be missing.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

/**
 * An empty `photo` counts as none, like null and undefined, and brings up `placeholder`. A missing
 * name or number leaves its caption with nothing behind it, instead of the word "null" or
 * "undefined".
 */
interface Props {
  ground: ImageSourcePropType;
  /** Address of the photo, and the picture that stands in where there is none. */
  photo?: string | null;
  placeholder: ImageSourcePropType;
  name?: string | null;
  staffNo?: string | null;
  cardNo?: string | null;
}

/** Who signs in. */
export const StaffCard = ({ ground, photo, placeholder, ...who }: Props) => (
  <View style={styles.card}>
    <Image source={ground} style={styles.ground} />
    {photo ? (
      <RemoteImage source={photo} style={styles.photo} />
    ) : (
      <Image source={placeholder} style={styles.photo} />
    )}
    <View style={styles.lines}>
      <Text style={styles.line}>{`姓名: ${who.name ?? ''}`}</Text>
      <Text style={styles.line}>{`工号: ${who.staffNo ?? ''}`}</Text>
      <Text style={styles.line}>{`卡号: ${who.cardNo ?? ''}`}</Text>
    </View>
  </View>
);

/**
 * Shared by the card and its absolutely placed ground, so the picture covers the card exactly.
 * Change the size here, not in one style.
 */
const WIDTH = s(343);
const HEIGHT = s(120);

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(16),
    paddingHorizontal: s(16),
  },
  ground: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: HEIGHT },
  photo: { width: s(72), height: s(90), borderRadius: s(6) },
  lines: { flex: 1, gap: s(8) },
  line: { fontSize: s(15) },
});
