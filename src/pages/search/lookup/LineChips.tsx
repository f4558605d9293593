import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { discount } from '@/components/getLineState';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

const HEIGHT = s(22);

/** The lines of a station, as many as fit on one line. */
export function LineChips({ names }: { names: string[] }) {
  // Texts grow with the phone's own setting, too.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.strip, { height: HEIGHT * fontScale }]}>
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
    borderWidth: 1,
    borderRadius: s(4),
    borderColor: discount.color,
    fontSize: s(12),
    lineHeight: HEIGHT - 2,
    backgroundColor: discount.secondaryColor,
  },
});
