/*
 * Asks for the row's action twice while the first run is still pending, once as an accessibility
 * action and once by pressing its button, and expects a single call and no press of the row.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SwipeRow } from './SwipeRow';
import { Text } from './Text';

test('a blind rider gets the action without a swipe, and it runs once at a time', async () => {
  let finish = () => {};
  // Stays pending until `finish` is called, which keeps the first run open.
  const remove = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const choose = jest.fn();
  render(
    <SwipeRow label="张三" onPress={choose} action={{ label: '删除', onPress: remove }}>
      <Text>张三</Text>
    </SwipeRow>,
  );
  const row = screen.getByRole('button', { name: '张三' });
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: 'other' } });
  fireEvent.press(screen.getByRole('button', { name: '删除' }));
  await act(async () => finish());
  expect(remove).toHaveBeenCalledTimes(1);
  expect(choose).not.toHaveBeenCalled();
});
