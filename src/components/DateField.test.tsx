/*
 * Drives the phones' `DateField` with a mocked picker: each test presses the field, looks at what
 * the picker was asked for, and answers in the rider's place. They cover both ways of asking, by
 * Android's dialog and by the wheels in an overlay, and the limits on a time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { DateField } from './DateField';
import { OverlayHost } from './overlay/OverlayHost';

interface Asked {
  value: Date;
  minimumDate: Date;
  onValueChange: (event: unknown, date: Date) => void;
}

let mockOs = 'android';
/**
 * What the picker was last given, whether it was opened by a call or drawn as a component.
 */
let mockAsked: Asked | undefined;

jest.mock('@/platform/os', () => ({
  // A getter, because the mocked module is loaded before `mockOs` has its value, and the tests
  // change it later.
  get OS() {
    return mockOs;
  },
}));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: (props: Asked) => {
    mockAsked = props;
    return null;
  },
  DateTimePickerAndroid: { open: (props: Asked) => (mockAsked = props) },
}));

const dayOf = (date?: Date) => dayjs(date).format('YYYY-MM-DD');

test.each(['android', 'ios'])('a day picked on %s', (os) => {
  mockOs = os;
  const onChange = jest.fn();
  const limits = { earliest: '2025-04-30', latest: '2025-05-31' };
  render(
    <OverlayHost>
      <DateField label="起始时间" value="" {...limits} onChange={onChange} />
    </OverlayHost>,
  );
  fireEvent.press(screen.getByRole('button', { name: '起始时间' }));
  // With no value yet, the picker starts at the latest day.
  expect(dayOf(mockAsked?.value)).toBe('2025-05-31');
  expect(dayOf(mockAsked?.minimumDate)).toBe('2025-04-30');
  act(() => mockAsked?.onValueChange({}, dayjs('2025-05-02').toDate()));
  // The wheels only remember the day until this button is pressed; Android's dialog reports it at
  // once.
  if (os === 'ios') fireEvent.press(screen.getByRole('button', { name: '确定' }));
  expect(onChange.mock.calls).toEqual([['2025-05-02']]);
});

test.each([
  ['16:05', '16:05'],
  ['09:00', '14:35'],
])("Android's clock knows no limits: %s becomes %s", (picked, taken) => {
  mockOs = 'android';
  const onChange = jest.fn();
  render(<DateField label="出发时间" mode="time" value="" earliest="14:35" onChange={onChange} />);
  fireEvent.press(screen.getByRole('button', { name: '出发时间' }));
  expect(dayjs(mockAsked?.value).format('HH:mm')).toBe('14:35');
  // Only the time of this date counts: 09:00 is before 14:35 and becomes 14:35, 16:05 stays.
  act(() => mockAsked?.onValueChange({}, dayjs(`2025-05-02 ${picked}`).toDate()));
  expect(onChange.mock.calls).toEqual([[taken]]);
});
