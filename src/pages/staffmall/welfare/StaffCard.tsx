/*
 * Draws a card with four facts from the white-list record of a group, side by side in one row that
 * does not wrap. FACTS drives the loop, and the key of a fact decides whether its column may
 * shrink.
 */
import { StyleSheet, View } from 'react-native';

import type { MissionGroup } from '@/api/missionRecords';
import { Text } from '@/components/Text';
import { looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

/**
 * The order here is the order on the card. Without a record, the labels stay and the values under
 * them are empty.
 */
const FACTS = [
  ['姓名', 'operator'],
  ['手机号', 'phone'],
  ['所在单位', 'companyOne'],
  ['部门名称', 'companyTwo'],
] as const;

/** The rider as the white list knows them. */
export const StaffCard = ({ white }: Pick<MissionGroup, 'white'>) => (
  <View style={looks.card}>
    <Text style={looks.title} role="heading">
      个人信息
    </Text>
    <View style={styles.facts}>
      {FACTS.map(([label, key]) => (
        <View
          key={key}
          style={[styles.fact, (key === 'phone' || key === 'operator') && styles.whole]}
          accessible
        >
          <Text style={looks.note}>{label}</Text>
          <Text style={styles.value}>{white?.[key]}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: s(6) },
  fact: { flexShrink: 1, gap: s(4) },
  /** Long names of companies wrap; a name and a number do not. */
  whole: { flexShrink: 0 },
  value: { fontSize: s(12) },
});
