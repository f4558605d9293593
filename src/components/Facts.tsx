import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';
import { colors } from './theme';

export interface Fact {
  label: string;
  value?: string | null;
  colour?: string;
  /** For a long number. */
  isSmall?: boolean;
  /** Stands in the place of a value. */
  view?: ReactNode;
}

interface Props {
  facts: Fact[];
  /** Something is wrong with all of it. */
  isWrong?: boolean;
  /** They stand on a card of their own. */
  card?: boolean;
}

/** What is known of something, a line each. */
export const Facts = ({ facts, isWrong = false, card = false }: Props) => (
  <View style={[styles.facts, card && styles.card]}>
    {facts.map(({ label, value, colour, isSmall, view }) => (
      <View key={label} accessible={!view} style={styles.fact}>
        <Text style={[styles.label, isWrong && styles.wrong]}>{label}</Text>
        {view ?? (
          <Text
            style={[
              styles.value,
              isSmall && styles.small,
              !!colour && { color: colour },
              isWrong && styles.wrong,
            ]}
          >
            {value}
          </Text>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  facts: { gap: s(8), padding: s(12) },
  card: { gap: s(14), padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  fact: {
    flexDirection: 'row',
    // A value that would break beside its label gets a line of its own.
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: s(16),
  },
  label: { fontSize: s(14), color: colors.secondaryText },
  value: { flexGrow: 1, flexShrink: 1, fontSize: s(14), textAlign: 'right', color: '#000000' },
  small: { fontSize: s(12) },
  wrong: { color: colors.primary },
});
