/*
 * Checks that quotes in a film's address are escaped.
 */
import { videoPage } from './videoPage';

test('an address cannot leave its attribute', () =>
  expect(videoPage('x" onerror="alert(1)')).toContain('src="x&quot; onerror=&quot;alert(1)"'));
