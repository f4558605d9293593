/*
 * Edits a filter that its caller holds. Every choice goes out through `onChange` as a whole new
 * filter and comes back as a prop. A quick range and hand-picked days exclude each other, while
 * the kind of sign-in survives a change of either.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Chips } from '@/components/Chips';
import { DateField } from '@/components/DateField';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { dayOf } from '../signTimes';

import { quickRanges, type RecordFilter, type SignStatus } from './recordFilter';

interface Props {
  visible: boolean;
  filter: RecordFilter;
  /**
   * Without it the section for the kind is left out.
   */
  statusArr?: SignStatus[];
  onChange: (filter: RecordFilter) => void;
  onReset: () => void;
  onConfirm: () => void;
  /** The choices stay, and the list too. */
  onClose: () => void;
}

/** Which sign-ins to list: of a period and, where there are several, of one kind. */
export function RecordFilterSheet({ visible, filter, statusArr, onChange, ...actions }: Props) {
  // Fixed at mount, so that the quick ranges and the bounds of both date fields agree on one day,
  // even past midnight.
  const [today] = useState(() => dayjs());
  // Built once, so that a chosen range stays the same object as its entry among the choices.
  const [timesArr] = useState(() => quickRanges(today));
  const { selTimes, startTime, endTime, selStatus } = filter;
  // Where the month before is shorter, this is its last day: 2025-04-30 on 2025-05-31.
  const monthAgo = dayOf(today.subtract(1, 'month'));
  // Leaves `selTimes` out on purpose: `periodOf` prefers a quick range to picked days, so one left
  // in would hide them.
  const pick = (days: Pick<RecordFilter, 'startTime' | 'endTime'>) =>
    onChange({ selStatus, ...days });

  // A new first day empties the last one, which might otherwise lie before it; the last day's
  // field then begins at that first day. With one of the two still empty, `periodOf` gives no
  // period. Choosing a quick range empties both days, and choosing a kind keeps all the rest.
  return (
    <Sheet visible={visible} title="订单筛选" onRequestClose={actions.onClose} closeMark>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.section}>订单时间</Text>
        <Chips
          name="订单时间"
          choices={timesArr}
          chosen={selTimes}
          onChoose={(range) => onChange({ selStatus, selTimes: range, startTime: '', endTime: '' })}
        />
        <View style={styles.row}>
          <DateField
            label="起始时间"
            value={startTime}
            earliest={monthAgo}
            latest={dayOf(today)}
            onChange={(day) => pick({ startTime: day, endTime: '' })}
          />
          <Text>-</Text>
          <DateField
            label="终止时间"
            value={endTime}
            earliest={startTime || monthAgo}
            latest={dayOf(today)}
            onChange={(day) => pick({ startTime, endTime: day })}
          />
        </View>
        {statusArr && (
          <>
            <Text style={styles.section}>订单状态</Text>
            <Chips
              name="订单状态"
              choices={statusArr}
              chosen={selStatus}
              onChoose={(status) => onChange({ ...filter, selStatus: status })}
            />
          </>
        )}
      </ScrollView>
      <View style={[styles.row, styles.buttons]}>
        <UIButton title="重置" plain onPress={actions.onReset} containerStyle={styles.button} />
        <UIButton title="确认" onPress={actions.onConfirm} containerStyle={styles.button} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: s(12), paddingHorizontal: s(16) },
  section: { fontSize: s(15), fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  buttons: { paddingTop: s(20), paddingHorizontal: s(16) },
  button: { flex: 1, width: 'auto', height: s(46) },
});
