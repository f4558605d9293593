/*
 * Tests, through `UIButton`, that a tap is ignored while the promise of the one before is pending,
 * and that a disabled button keeps its own colours and takes no taps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { UIButton } from './UIButton';

const button = () => screen.getByRole('button', { name: '提交' });

test('further taps do nothing until the first one has been dealt with', async () => {
  // Becomes the `resolve` of the pending promise once `submit` runs, so the test decides when the
  // first tap ends.
  let finish = () => {};
  const submit = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  render(<UIButton title="提交" onPress={submit} />);
  fireEvent.press(button());
  fireEvent.press(button());
  expect(submit).toHaveBeenCalledTimes(1);
  // The awaited `act` lets what follows the promise run; without it the next press could still
  // count as a further tap.
  await act(async () => finish());
  fireEvent.press(button());
  expect(submit).toHaveBeenCalledTimes(2);
});

test('a disabled button is grey whatever the caller wants, and can not be tapped', () => {
  const submit = jest.fn();
  const own = { backgroundColor: 'blue', color: 'yellow' };
  render(<UIButton title="提交" disabled onPress={submit} containerStyle={own} titleStyle={own} />);
  fireEvent.press(button());
  expect(submit).not.toHaveBeenCalled();
  expect(button()).toBeDisabled();
  expect(StyleSheet.flatten(button().props.style).backgroundColor).toBe('#b2b2b2');
  expect(StyleSheet.flatten(screen.getByText('提交').props.style).color).toBe('#ffffff');
});
