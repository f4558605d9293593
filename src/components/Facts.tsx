import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';
import { colors } from './theme';

export interface Fact {
  label: string;
  value?: string | null;
  colour?: string;
}

interface Props {
  facts: Fact[];
  /** Something is wrong with all of it. */
  isWrong?: boolean;
}

/** What is known of a sign-in, a line each. */
export const Facts = ({ facts, isWrong = false }: Props) => (
  <View style={styles.facts}>
    {facts.map(({ label, value, colour }) => (
      <View key={label} style={styles.fact}>
        <Text style={[styles.label, isWrong && styles.wrong]}>{label}</Text>
        <Text style={[styles.value, !!colour && { color: colour }, isWrong && styles.wrong]}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  facts: { gap: s(8), padding: s(12) },
  fact: { flexDirection: 'row', alignItems: 'baseline', gap: s(16) },
  label: { fontSize: s(14), color: colors.secondaryText },
  value: { flex: 1, fontSize: s(14), textAlign: 'right', color: '#000000' },
  wrong: { color: colors.primary },
});
