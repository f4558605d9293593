/*
 * Runs the carousel hook without a list on screen: a fake navigation context decides the focus, a
 * mock stands where the scroll view would be, and fake timers move the clock. Scroll events are
 * made by hand, since the mock reports none. With three pages of width 100, the pages lie at 100,
 * 200 and 300, and the copies at 0 and 400.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, PropsWithChildren } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { useCarousel } from './useCarousel';

const WIDTH = 100;

const scrollTo = jest.fn();

function open(count: number, focused = true) {
  const navigation = { isFocused: () => focused, addListener: () => () => {} };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      {children}
    </NavigationContext>
  );
  const { result } = renderHook(() => useCarousel(count, WIDTH), { wrapper });
  // The hook scrolls through this ref and does nothing while it is null, so the tests must fill it
  // before time passes.
  result.current.scrollProps.ref.current = { scrollTo } as unknown as ScrollView;
  return result;
}

const scrolledTo = (x: number) =>
  ({ nativeEvent: { contentOffset: { x } } }) as NativeSyntheticEvent<NativeScrollEvent>;

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['forward, from the copy behind the last page', 400, 0, 100],
  ['back, from the copy before the first page', 0, 2, 300],
])('goes round %s', (_, copy, current, page) => {
  const carousel = open(3);
  // 400 / 100 is position 4, page (4 - 1 + 3) % 3 = 0, which belongs at 100; from 0 it is page 2,
  // at 300.
  act(() => carousel.current.scrollProps.onScroll(scrolledTo(copy)));
  expect(carousel.current.current).toBe(current);
  expect(scrollTo.mock.calls).toEqual([[{ x: page, animated: false }]]);
});

it('turns every three seconds, but never under the finger of the rider', () => {
  const { scrollProps } = open(3).current;
  pass(3000);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 200, animated: true });
  // Tells the hook that the turn has arrived. Without it the hook's place stays at 1, and the next
  // turn would aim at 200 again.
  act(() => scrollProps.onScroll(scrolledTo(200)));

  act(scrollProps.onTouchStart);
  pass(10_000);
  expect(scrollTo).toHaveBeenCalledTimes(1);
  act(scrollProps.onTouchEnd);
  // Letting go starts a new interval, so a whole three seconds pass before the next turn.
  pass(3000);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 300, animated: true });
});

it.each([
  ['a single picture', 1, true],
  ['a screen that another one covers', 3, false],
])('does not turn %s', (_, count, focused) => {
  open(count, focused);
  pass(10_000);
  expect(scrollTo).not.toHaveBeenCalled();
});
