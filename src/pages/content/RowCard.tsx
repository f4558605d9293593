import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { ShadowCard } from '@/components/ShadowCard';
import { s } from '@/utils/scaleSize';

interface Props {
  /** All that the card says. What is missing is left out. */
  spoken: (string | false | null | undefined)[];
  onPress: () => void;
  children: ReactNode;
}

/** A row of the lists of messages, feedback and versions. */
export const RowCard = ({ spoken, onPress, children }: Props) => (
  <ShadowCard cornerRadius={s(8)} elevation={2} opacity={0.05} style={styles.card}>
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={styles.row}>
      {children}
    </Button>
  </ShadowCard>
);

const styles = StyleSheet.create({
  card: { width: s(343), alignSelf: 'center', marginTop: s(12) },
  row: {
    minHeight: s(72),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingHorizontal: s(14),
    paddingVertical: s(10),
  },
});
