/*
 * Checks that the isWanted function which useOneKeyLogin hands to startOneKeyLogin turns false
 * when the screen loses focus.
 */
import { renderHook } from '@testing-library/react-native';

import { useScreenFocus } from '@/app/useScreenFocus';

import { useOneKeyLogin } from './useOneKeyLogin';
import { startOneKeyLogin } from './startOneKeyLogin';

jest.mock('@/app/useScreenFocus', () => ({ useScreenFocus: jest.fn(() => true) }));
jest.mock('./startOneKeyLogin', () => ({ startOneKeyLogin: jest.fn() }));

test('a login under way is given up once another screen covers the page', () => {
  const { result, rerender } = renderHook(() => useOneKeyLogin());
  void result.current();
  const isWanted = jest.mocked(startOneKeyLogin).mock.calls[0]![0];
  expect(isWanted()).toBe(true);

  jest.mocked(useScreenFocus).mockReturnValue(false);
  // Changing the mock alone does nothing: the hook reads the focus on render, and its effect then
  // cancels the attempt.
  rerender({});
  expect(isWanted()).toBe(false);
});
