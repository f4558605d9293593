import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { texts } from './texts';
import { useTheme } from './Themed';

interface Props {
  head: string[];
  /** A cell is a text, or whatever else is to stand in its middle. */
  rows: ReactNode[][];
  /** Each column's share of the width; equal ones without it. */
  widths?: number[];
}

/** Columns under a bold head; every other row is tinted, starting with the first. */
export function Table({ head, rows, widths }: Props) {
  const { pale } = useTheme();
  return (
    <View>
      {[head, ...rows].map((cells, row) => (
        <View key={row} style={[styles.row, row % 2 === 1 && { backgroundColor: pale }]} accessible>
          {cells.map((cell, at) => (
            <View key={at} style={[styles.cell, { flex: widths?.[at] ?? 1 }]}>
              {typeof cell === 'string' ? (
                <Text style={[styles.text, texts.centred, row === 0 && styles.head]}>{cell}</Text>
              ) : (
                cell
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: s(42), flexDirection: 'row', alignItems: 'center', borderRadius: s(8) },
  cell: { alignItems: 'center', paddingHorizontal: s(2), paddingVertical: s(4) },
  text: { fontSize: s(13) },
  head: { fontWeight: 'bold' },
});
