/*
 * Turns the first wheel of an open picker and reads what pressing "确定" hands over. This shows how
 * the second column follows the first, and that a turn is dropped when the sheet closes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { OverlayHost } from '../overlay/OverlayHost';

import { ColumnPicker } from './ColumnPicker';
import type { PickerOption } from './columnsOf';

const option = (value: string, ...children: string[]): PickerOption => ({
  label: value,
  value,
  children: children.map((child) => option(child)),
});
/**
 * 'b' stands under both 一 and 二, so it can survive a turn; 三 lacks it, and 四 leaves the second
 * column empty.
 */
const options = [option('一', 'a', 'b'), option('二', 'c', 'b'), option('三', 'd'), option('四')];
const onConfirm = jest.fn<void, [PickerOption[]]>();

const picker = (visible = true) => (
  <SafeAreaProvider>
    <ColumnPicker
      visible={visible}
      title="选择"
      names={['日期', '班次']}
      options={options}
      value={['一', 'b']}
      onConfirm={onConfirm}
      onCancel={() => {}}
    />
    <OverlayHost />
  </SafeAreaProvider>
);

const turnTo = (value: string) => fireEvent(screen.getByLabelText('日期'), 'valueChange', value);

/**
 * Gives undefined when the press confirmed nothing: the mock is cleared first, so no earlier call
 * can be mistaken for this one.
 */
function confirmed() {
  onConfirm.mockClear();
  fireEvent.press(screen.getByRole('button', { name: '确定' }));
  return onConfirm.mock.lastCall?.[0].map(({ value }) => value);
}

test.each([
  ['keeps a choice that it still has', '二', ['二', 'b']],
  ['else stands at its first', '三', ['三', 'd']],
  ['cannot be confirmed while empty', '四', undefined],
])('the next column %s', (_, first, expected) => {
  render(picker());
  turnTo(first);
  expect(confirmed()).toEqual(expected);
});

test('what was not confirmed is forgotten', () => {
  render(picker());
  turnTo('三');
  // Opening again, not closing, discards the turned values, so both rerenders are needed.
  screen.rerender(picker(false));
  screen.rerender(picker());
  expect(confirmed()).toEqual(['一', 'b']);
});
