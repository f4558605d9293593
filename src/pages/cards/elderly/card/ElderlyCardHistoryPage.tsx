import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ElderlyApplyRecord } from '@/api/elderlyCard';
import { dataOr } from '@/api/endpoint';
import { getApplyList } from '@/api/tickets';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { large } from '../largeType';

const kinds: Record<string, string> = { 1: '申请记录', 2: '年检记录' };

const loadRecords = () => dataOr(getApplyList(), []);

const rowsOf = ({ type, createTime, startValidTime, endValidTime }: ElderlyApplyRecord) => ({
  记录类型: kinds[type],
  申请时间: createTime,
  生效时间: [startValidTime, endValidTime].filter(Boolean).join('\n'),
});

/** The rider's applications and yearly inspections. */
export function ElderlyCardHistoryPage() {
  const [records, load] = useLoaded<ElderlyApplyRecord[]>(loadRecords, []);
  useEffect(load, [load]);
  return (
    <ListPage title="历史记录">
      {records.map((record, index) => (
        <View key={index} accessible style={[large.card, styles.card]}>
          {Object.entries(rowsOf(record)).map(([label, value]) => (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
      ))}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  card: { gap: s(14), paddingVertical: s(16) },
  row: { flexDirection: 'row', gap: s(8) },
  label: { fontSize: s(18), color: colors.secondaryText },
  value: { flex: 1, fontSize: s(18), textAlign: 'right' },
});
