/*
 * Breaks a screen on its first render, then checks that the guard's page appears and that its
 * reload button brings the screen back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text';

import { ScreenGuard } from './ScreenGuard';

test('a screen that breaks can be opened anew', () => {
  // React logs errors that a boundary catches; this keeps them out of the test's output.
  jest.spyOn(console, 'error').mockReturnValue();
  let isBroken = true;
  const Page = () => {
    if (isBroken) throw new Error('No such record');
    return <Text>12路</Text>;
  };
  render(
    <ScreenGuard>
      <Page />
    </ScreenGuard>,
  );
  expect(screen.getByText('页面出错了')).toBeTruthy();
  expect(screen.getByText('Error: No such record')).toBeTruthy();
  expect(screen.getByRole('button', { name: '返回' })).toBeTruthy();

  // Must change before the press, which renders `Page` again.
  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: '重新加载' }));
  expect(screen.getByText('12路')).toBeTruthy();
});
