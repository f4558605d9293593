import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';

import { OS } from '@/platform/os';

import { Button } from './Button';
import { DateBox } from './DateBox';
import { showDialog } from './overlay/dialog';

/** Days are texts, YYYY-MM-DD. */
export interface DateFieldProps {
  /** What the day is for. Stands in the field while none is chosen. */
  label: string;
  /** The empty text while none is chosen. */
  value: string;
  earliest: string;
  latest: string;
  onChange: (day: string) => void;
}

const toDate = (day: string) => dayjs(day).toDate();
const toDay = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** A day that the rider picks from the phone's own calendar. */
export function DateField(props: DateFieldProps) {
  const { label, value } = props;
  return (
    <Button
      label={value ? `${label}，${value}` : label}
      onPress={() => (OS === 'ios' ? askInDialog(props) : askInCalendar(props))}
      style={{ flex: 1 }}
    >
      <DateBox label={label} value={value} />
    </Button>
  );
}

const limits = ({ value, earliest, latest }: DateFieldProps) => ({
  value: toDate(value || latest),
  minimumDate: toDate(earliest),
  maximumDate: toDate(latest),
});

/** Android has a dialog of its own for it. */
const askInCalendar = (props: DateFieldProps): void =>
  DateTimePickerAndroid.open({
    ...limits(props),
    mode: 'date',
    onValueChange: (_, date) => props.onChange(toDay(date)),
  });

function askInDialog(props: DateFieldProps): void {
  let day = props.value || props.latest;
  showDialog({
    title: props.label,
    content: (
      <DateTimePicker
        {...limits(props)}
        mode="date"
        display="spinner"
        locale="zh-CN"
        onValueChange={(_, date) => (day = toDay(date))}
      />
    ),
    buttons: [
      { text: '取消' },
      { text: '确定', primary: true, onPress: () => props.onChange(day) },
    ],
    dismissible: true,
  });
}
