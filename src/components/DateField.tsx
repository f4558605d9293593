import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import type { StyleProp, ViewStyle } from 'react-native';

import { useScreenLife } from '@/app/useScreenLife';
import { OS } from '@/platform/os';

import { Button } from './Button';
import { DateBox } from './DateBox';
import type { Dialog } from './overlay/dialog';

/** Days are texts, YYYY-MM-DD, and so are times of day, HH:mm. */
export interface DateFieldProps {
  /** What the day or time is for. */
  label: string;
  mode?: 'date' | 'time';
  /** The empty text while none is chosen. */
  value: string;
  /** Stands in the field while none is chosen, in place of the label. */
  emptyText?: string;
  /** The value as the rider reads it, where that is not the value itself. */
  shownAs?: string;
  boxStyle?: StyleProp<ViewStyle>;
  earliest?: string;
  latest?: string;
  onChange: (value: string) => void;
}

const forms = { date: 'YYYY-MM-DD', time: 'HH:mm' };

/** A day or a time of day that the rider picks from the phone's own calendar or clock. */
export function DateField(props: DateFieldProps) {
  const { label, value, emptyText = label } = props;
  const { ask } = useScreenLife();
  return (
    <Button
      label={value ? `${label}，${value}` : label}
      onPress={() => (OS === 'ios' ? void ask(wheels(props)) : askAndroid(props))}
      style={{ flex: 1 }}
    >
      <DateBox emptyText={emptyText} value={props.shownAs ?? value} style={props.boxStyle} />
    </Button>
  );
}

function pickerOf({ mode = 'date', value, earliest, latest }: DateFieldProps) {
  const today = mode === 'time' ? `${dayjs().format(forms.date)} ` : '';
  const toDate = (text?: string) => (text ? dayjs(today + text).toDate() : undefined);
  return {
    mode,
    value: toDate(value || latest || earliest) ?? new Date(),
    minimumDate: toDate(earliest),
    maximumDate: toDate(latest),
  };
}

/** Android's clock offers every time of day, whatever the limits. */
function withinLimits(date: Date, { mode = 'date', earliest, latest }: DateFieldProps): string {
  const picked = dayjs(date).format(forms[mode]);
  if (earliest && picked < earliest) return earliest;
  return latest && picked > latest ? latest : picked;
}

/** Android has dialogs of its own for it. */
const askAndroid = (props: DateFieldProps): void =>
  DateTimePickerAndroid.open({
    ...pickerOf(props),
    is24Hour: true,
    onValueChange: (_, date) => props.onChange(withinLimits(date, props)),
  });

function wheels(props: DateFieldProps): Dialog {
  const picker = pickerOf(props);
  let picked = picker.value;
  return {
    title: props.label,
    content: (
      <DateTimePicker
        {...picker}
        display="spinner"
        locale="zh-CN"
        onValueChange={(_, date) => (picked = date)}
      />
    ),
    buttons: [
      { text: '取消' },
      { text: '确定', primary: true, onPress: () => props.onChange(withinLimits(picked, props)) },
    ],
    dismissible: true,
  };
}
