/*
 * Follows one mounted code square from waiting through two codes and a failure to an expired
 * ticket, and compares the whole list of announcements.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { CodeSquare } from './CodeSquare';

test('a blind rider hears that the code has come or why not, but not of each renewal', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { rerender } = render(<CodeSquare empty="正在获取二维码" />);
  // The second code adds no announcement. 2331 bytes still fit a symbol, one more gives the
  // failure text.
  for (const hex of ['0a1b', '2c3d', 'ff'.repeat(2331), 'ff'.repeat(2332)]) {
    rerender(<CodeSquare hex={hex} empty="正在获取二维码" />);
  }
  rerender(<CodeSquare empty={<></>} spoken="车票已过期" />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual([
    '正在获取二维码',
    '二维码已显示',
    '获取二维码失败',
    '车票已过期',
  ]);
});
