/*
 * Shows booking fields as pressable rows and lets the rider choose a departure by day and time.
 * DepartureField turns the plan's days into two-column picker options, opens the picker when its
 * row is pressed, and on confirm looks the chosen pair up in the days again. The parent holds the
 * chosen departure and gets a new one through onChange; only whether the picker is open is kept
 * here.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { PlanDay } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { Button } from '@/components/Button';
import { ColumnPicker } from '@/components/picker/ColumnPicker';
import type { PickerOption } from '@/components/picker/columnsOf';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { look, tints } from '../shared/look';

interface FieldProps {
  name: string;
  value: string;
  /** Stands in place of an empty value. */
  hint: string;
  onPress: () => void;
}

export const BookingField = ({ name, value, hint, onPress }: FieldProps) => (
  <Button label={`${name}，${value || hint}`} onPress={onPress} style={[look.row, styles.field]}>
    <Text style={styles.name}>{name}</Text>
    <Text style={[styles.value, !value && styles.hint]}>{value || `${hint}>`}</Text>
  </Button>
);

export interface Departure {
  id: Numeric;
  dateStr: string;
  /** "YYYY-MM-DD HH:mm" */
  label: string;
}

/**
 * Both columns carry text values, so an id of 21 becomes "21". Missing days give an empty list,
 * and a day without routeResps gets no children.
 */
const optionsOf = (days: PlanDay[] = []): PickerOption[] =>
  days.map(({ dateStr, routeResps }) => ({
    label: formatTime(dateStr, 'YYYY/MM/DD'),
    value: dateStr,
    children: routeResps?.map(({ id, beginTime }) => ({
      label: formatTime(beginTime, 'HH:mm'),
      value: String(id),
    })),
  }));

interface Props {
  days?: PlanDay[];
  value?: Departure;
  onChange: (departure: Departure) => void;
}

export function DepartureField({ days, value, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const options = useMemo(() => optionsOf(days), [days]);
  const confirm = ([day, time]: PickerOption[]) => {
    setIsOpen(false);
    // The id goes back as the server sent it, a number or a text.
    const departures = days?.find(({ dateStr }) => dateStr === day?.value)?.routeResps;
    // The picker gives back "21" where the record may hold 21, which a strict comparison would
    // miss.
    const chosen = departures?.find(({ id }) => sameCode(id, time?.value));
    // An incomplete or vanished choice closes the picker and reports nothing. Day "2026-03-15"
    // with time "08:30" gives the label "2026-03-15 08:30", which is formatted again for display.
    if (day && time && chosen)
      onChange({ id: chosen.id, dateStr: day.value, label: `${day.value} ${time.label}` });
  };
  return (
    <>
      <BookingField
        name="选择班次"
        value={formatTime(value?.label, 'YYYY年MM月DD日 HH:mm')}
        hint="请选择班次"
        onPress={() => setIsOpen(true)}
      />
      <ColumnPicker
        visible={isOpen}
        title="选择班次"
        names={['日期', '班次']}
        options={options}
        value={value && [value.dateStr, String(value.id)]}
        tint={tints.deepBlue}
        onCancel={() => setIsOpen(false)}
        onConfirm={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: s(46) },
  name: { fontSize: s(15), fontWeight: 'bold' },
  value: { flex: 1, fontSize: s(14), textAlign: 'right' },
  hint: { color: colors.faintText },
});
