/*
 * Draws one record from a `Detail` that is already worked out: a badge with its icon, the amount
 * and word where there are any, then the card of facts. It fetches and computes nothing, so
 * whatever differs between cities and channels has to be settled by the function that builds the
 * `Detail`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Facts } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { Detail } from './Detail';

interface Props {
  detail: Detail;
  /** Stays below the facts. */
  footer?: ReactNode;
}

/** The screen of one record, of whatever city and channel. */
export function RideDetail({ detail, footer }: Props) {
  const { title, icon, amount, word, isUnpaid, facts } = detail;
  // With an amount, the summary is one accessibility element, so amount and word are read out
  // together. Without one it isn't grouped: an empty bus record, for example, leaves only the
  // badge there.
  return (
    <ListPage title={title} footer={footer}>
      <View accessible={!!amount} style={styles.summary}>
        <View style={styles.badge}>
          <Image source={imgs.ridecode[icon]} style={styles.icon} />
        </View>
        {!!amount && <Text style={styles.amount}>{amount}</Text>}
        {!!word && <Text style={[styles.word, isUnpaid && styles.unpaid]}>{word}</Text>}
      </View>
      <Facts facts={facts} card />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  summary: { alignItems: 'center' },
  badge: { padding: s(12), marginBottom: s(6), borderRadius: s(26), backgroundColor: '#F79A2E' },
  icon: { width: s(28), height: s(28) },
  amount: { fontSize: s(28), fontWeight: 'bold', color: '#000000' },
  word: { fontSize: s(14), color: colors.faintText },
  unpaid: { color: colors.primary },
});
