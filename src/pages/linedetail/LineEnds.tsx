/*
 * Draws a line's two end names with an arrow between them, in a row that wraps when long names do
 * not fit side by side. The minimum height covers one row; a wrapped pair grows taller. The
 * arrow's alt text puts the direction into words.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { LineDetail } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

/** From where to where a line goes. It keeps its place until the line is there. */
export const LineEnds = ({ line }: { line?: LineDetail }) => (
  <View style={styles.ends}>
    {line && (
      <>
        <Text style={styles.end}>{line.startName}</Text>
        <Image source={imgs.routedetail.zhi} style={styles.arrow} alt="开往" />
        <Text style={styles.end}>{line.endName}</Text>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  ends: {
    minHeight: s(24),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: s(8),
  },
  end: { fontSize: s(16), fontWeight: 'bold' },
  arrow: { width: s(24), height: s(8) },
});
