import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { discount } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { LARGEST_FONT_SCALE } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const LINE_HEIGHT = s(20);
const BORDER = 1;

/** The lines of a station, as many as fit on one line. */
export function LineChips({ names }: { names: string[] }) {
  // Texts grow with the phone's own setting too, up to a limit.
  const { fontScale } = useWindowDimensions();
  const height = LINE_HEIGHT * Math.min(fontScale, LARGEST_FONT_SCALE) + 2 * BORDER;
  return (
    <View style={[styles.strip, { height }]}>
      {names.map((name) => (
        <Text key={name} style={styles.chip}>
          {name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: s(6), overflow: 'hidden' },
  chip: {
    paddingHorizontal: s(6),
    borderWidth: BORDER,
    borderRadius: s(4),
    borderColor: discount.color,
    fontSize: s(12),
    lineHeight: LINE_HEIGHT,
    backgroundColor: discount.secondaryColor,
  },
});
