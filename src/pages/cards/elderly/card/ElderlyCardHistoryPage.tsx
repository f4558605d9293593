/*
 * Lists the rider's past applications and inspections, with one card of label and value rows for a
 * record. Records go from the request to factsOf, which turns each into labelled texts, and
 * drawRecord prints those in the same order.
 */
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import type { ElderlyApplyRecord } from '@/api/elderlyCard';
import { getApplyList } from '@/api/tickets';
import { LoadedList } from '@/components/loaded/LoadedList';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { large } from '../largeType';

/**
 * A type other than 1 or 2 finds no name here, and its row shows the label alone.
 */
const kinds: Record<string, string> = { 1: '申请记录', 2: '年检记录' };

const loadRecords = () => rowsOf(getApplyList());

/**
 * The order of the keys is the order of the rows, and each label is its row's React key, so labels
 * must differ. Start and end stand on two lines; if one is missing, the other stands alone without
 * an empty line.
 */
const factsOf = ({ type, createTime, startValidTime, endValidTime }: ElderlyApplyRecord) => ({
  记录类型: kinds[type],
  申请时间: createTime,
  生效时间: [startValidTime, endValidTime].filter(Boolean).join('\n'),
});

/** The rider's applications and yearly inspections. */
export function ElderlyCardHistoryPage() {
  const records = useLoad(loadRecords);
  return (
    <View style={styles.page}>
      <MyHeader title="历史记录" />
      <LoadedList of={records} renderRow={drawRecord} />
    </View>
  );
}

const drawRecord = (record: ElderlyApplyRecord) => (
  <View accessible style={[large.card, styles.card]}>
    {Object.entries(factsOf(record)).map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  card: { gap: s(14), paddingVertical: s(16) },
  /** A time that has no room beside its label goes below it in one piece. */
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: s(8) },
  label: { fontSize: s(18), color: colors.secondaryText },
  value: { flexGrow: 1, fontSize: s(18), textAlign: 'right' },
});
