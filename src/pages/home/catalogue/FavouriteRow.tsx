/*
 * Draws one row with the line icon and a text, as a button where there is something to press and
 * as a plain view where there is not. Both forms share content and row style, so they line up in
 * one list.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  name: string;
  /** Without it the row only tells something. */
  onPress?: () => void;
}

export function FavouriteRow({ name, onPress }: Props) {
  const content = (
    <>
      <Image source={imgs.common.luxianicon} style={styles.icon} />
      <Text style={styles.name}>{name}</Text>
    </>
  );
  // Returning before the button keeps a mere message from being announced as something to press.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Button label={name} onPress={onPress} style={styles.row}>
      {content}
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: s(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    marginHorizontal: s(15),
    paddingVertical: s(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  icon: { width: s(20), height: s(20) },
  name: { flex: 1, fontSize: s(16) },
});
