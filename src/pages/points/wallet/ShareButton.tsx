/*
 * Draws a row of text and icon that passes a tap straight to `onPress`; it keeps no state of its
 * own.
 */
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { looks } from '../parts/looks';

/** "分享" at the right of a header. */
export const ShareButton = ({ onPress }: { onPress: () => void }) => (
  <Button label="分享" onPress={onPress} style={styles.button}>
    <Text style={[looks.text, looks.accent]}>分享</Text>
    <Mark source={imgs.TicketGet.share} width={s(18)} />
  </Button>
);

/**
 * The height is a floor and not a fixed size, so the row can grow with its text.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(15),
  },
});
