/*
 * Checks that an address outside http and https, or an empty one, gives the failure text.
 */
import { render, screen } from '@testing-library/react-native';

import { HostedPage } from './HostedPage';
import { PageFrame } from './PageFrame';

jest.mock('./PageFrame', () => ({ PageFrame: jest.fn(() => null) }));

it.each(['javascript:alert(1)', 'file:///data/token', ''])('never loads %j', async (uri) => {
  await render(<HostedPage uri={uri} />);
  expect(screen.getByText('无法打开链接')).toBeTruthy();
  // The frame is mocked so that its not being rendered at all can be seen.
  expect(PageFrame).not.toHaveBeenCalled();
});
