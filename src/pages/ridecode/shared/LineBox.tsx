import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

interface Props {
  /** Of the page that shows through at both ends. */
  colour: string;
  borderColor?: string;
}

/** Where a ticket would be torn: a line across the card between two notches. */
export const LineBox = ({ colour, borderColor = '#d5d7d9' }: Props) => (
  <View style={styles.strip}>
    <View style={[styles.notch, styles.left, { backgroundColor: colour }]} />
    <View style={[styles.line, { backgroundColor: borderColor }]} />
    <View style={[styles.notch, styles.right, { backgroundColor: colour }]} />
  </View>
);

const NOTCH = s(20);

const styles = StyleSheet.create({
  strip: { alignSelf: 'stretch', height: NOTCH, justifyContent: 'center' },
  notch: { position: 'absolute', width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2 },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
  line: { height: s(1), marginHorizontal: s(16) },
});
