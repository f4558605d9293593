/*
 * Draws a card with a fixed title and one coloured badge for each metro line passed in. Name and
 * colours come from metroBadge, which removes "地铁" from the number and falls back to dark text on
 * white for a line it does not list.
 */
import { StyleSheet, View } from 'react-native';

import type { MetroTransfer } from '@/api/lineRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { metroBadge } from '../lines/metroBadge';

import { card } from './card';

/** The metro lines at the station. */
export function MetroTransfers({ metros }: { metros?: MetroTransfer[] | null }) {
  // A missing, null or empty list draws no card, so the title never stands alone.
  if (!metros?.length) return null;
  return (
    <View style={[card, styles.row]}>
      <Text style={styles.title}>地铁换乘:</Text>
      {metros.map(({ lineNum }) => {
        // metroBadge calls replace on its argument, so a missing number has to become a string
        // first.
        const { name, bgColor, color } = metroBadge(lineNum ?? '');
        return (
          <Text key={lineNum} style={[styles.metro, { backgroundColor: bgColor, color }]}>
            {name}
          </Text>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: s(8) },
  title: { fontSize: s(14) },
  metro: {
    paddingHorizontal: s(8),
    paddingVertical: s(4),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: s(4),
    overflow: 'hidden',
    fontSize: s(13),
  },
});
