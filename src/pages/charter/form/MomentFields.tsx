/*
 * Lets the rider choose a day and a time with `earliest` as the lower limit. The parent holds both
 * as strings, and a change to either reports the pair. `limitsOf` works out a limit for each field
 * from the chosen day.
 */
import type { Dayjs } from 'dayjs';
import { View } from 'react-native';

import { DateField, type DateFieldProps } from '@/components/DateField';

import { Captioned } from '../parts/Captioned';
import { look } from '../parts/look';
import { UNCHOSEN } from '../openOrderForm';

import { isTooEarly, limitsOf } from './earliestStart';

interface Props {
  labels: [day: string, time: string];
  day: string;
  time: string;
  earliest: Dayjs;
  onChange: (day: string, time: string) => void;
}

/** A day and a time of day, side by side. */
export function MomentFields({ labels, day, time, earliest, onChange }: Props) {
  const limits = limitsOf(day, earliest);
  // A time that suited the old day may be too early on the new one, say 09:00 if `earliest` is
  // 14:00 that day. It is then given up, and the rider has to choose again.
  const chooseDay = (chosen: string) =>
    onChange(chosen, isTooEarly(chosen, time, earliest) ? UNCHOSEN : time);
  return (
    <View style={look.row}>
      <Field label={labels[0]} value={day} earliest={limits.day} onChange={chooseDay} />
      <Field
        label={labels[1]}
        mode="time"
        value={time}
        earliest={limits.time}
        onChange={(chosen) => onChange(day, chosen)}
      />
    </View>
  );
}

/**
 * `UNCHOSEN` is a text that stands in for a value, so the field gets an empty value and shows that
 * text as its placeholder.
 */
const Field = ({ value, ...field }: DateFieldProps) => (
  <Captioned caption={field.label}>
    <View style={look.row}>
      <DateField {...field} value={value === UNCHOSEN ? '' : value} emptyText={UNCHOSEN} />
    </View>
  </Captioned>
);
