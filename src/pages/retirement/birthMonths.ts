import type { PickerOption } from '@/components/picker/columnsOf';

const FIRST_YEAR = 1930;
const LAST_YEAR = 2030;

const months = Array.from({ length: 12 }, (_, index) => ({
  label: `${index + 1}月`,
  value: String(index + 1).padStart(2, '0'),
}));

export const birthMonths: PickerOption[] = Array.from(
  { length: LAST_YEAR - FIRST_YEAR + 1 },
  (_, index) => ({
    label: `${FIRST_YEAR + index}年`,
    value: String(FIRST_YEAR + index),
    children: months,
  }),
);

/** Year and month at which the picker opens: the chosen ones, else today's as far as it reaches. */
export function openingMonth(birth: string, today = new Date()): string[] {
  if (birth) return birth.split('-');
  if (today.getFullYear() > LAST_YEAR) return [String(LAST_YEAR), '12'];
  return [String(today.getFullYear()), months[today.getMonth()]!.value];
}
