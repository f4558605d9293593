/*
 * Lays out two texts and a button in a row. It decides nothing itself: a press goes straight to
 * the parent's onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Tells a rider who has not let the app locate the phone why the stations may be far away. */
export const LocationCard = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <Text style={styles.title}>不是附近车站?</Text>
      <Text style={styles.text}>开启定位查看附近公交</Text>
    </View>
    <Button label="去开启" onPress={onPress} style={styles.button} textStyle={styles.caption} />
  </View>
);

/**
 * The texts take all free width, which pushes the button to the right edge. The button's radius of
 * 22 is half its least height of 44, so its ends are half circles; if larger text makes it taller,
 * straight pieces appear at its sides.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: s(12),
    marginBottom: s(10),
    padding: s(12),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  texts: { flex: 1, gap: s(4) },
  title: { fontSize: s(16), fontWeight: '600' },
  text: { fontSize: s(13), color: colors.secondaryText },
  button: {
    minHeight: s(44),
    justifyContent: 'center',
    paddingHorizontal: s(20),
    borderRadius: s(22),
    backgroundColor: colors.primary,
  },
  caption: { fontSize: s(15), color: colors.surface },
});
