/*
 * Checks what stands on the left of MyHeader: the back button with its default or its own action,
 * a view in its place, or nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { routerHelper } from '@/app/navigation/routerHelper';

import { MyHeader } from './MyHeader';
import { Text } from './Text';

/**
 * MyHeader looks up `goBack` when it renders, so the spy has to be in place before `open`.
 */
const goBack = jest.spyOn(routerHelper, 'goBack').mockImplementation();
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const open = (props: ComponentProps<typeof MyHeader>) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <MyHeader {...props} />
    </SafeAreaProvider>,
  );
/**
 * Gives null instead of throwing, so that absence can be tested too.
 */
const back = () => screen.queryByRole('button', { name: '返回' });

beforeEach(() => goBack.mockClear());

test('goes back, or does what the screen wants instead', () => {
  open({});
  fireEvent.press(back()!);
  expect(goBack).toHaveBeenCalledTimes(1);

  const onPressBack = jest.fn();
  open({ onPressBack });
  fireEvent.press(back()!);
  expect(onPressBack).toHaveBeenCalledTimes(1);
  // Still the one call from the first header: `onPressBack` replaces going back and does not add
  // to it.
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a left view stands in the place of the back button, and null leaves it empty', () => {
  open({ leftView: null, leftIconType: 'circle' });
  expect(back()).toBeNull();
  open({ leftView: <Text>城市</Text> });
  expect(back()).toBeNull();
  expect(screen.getByText('城市')).toBeOnTheScreen();
});
