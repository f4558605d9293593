import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { WebViewProps } from 'react-native-webview';

import { HostedPage, type HostedPageHandle } from './HostedPage';

const mockView = { postMessage: jest.fn(), props: undefined as WebViewProps | undefined };

jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps & { ref: { current: unknown } }) {
    mockView.props = props;
    props.ref.current = mockView;
    return null;
  },
}));

const OURS = 'https://bus.example';

const arrive = (url: string) =>
  act(() => mockView.props?.onLoad?.({ nativeEvent: { url, canGoBack: false } } as never));
const mayLoad = (url: string, isTopFrame?: boolean) =>
  mockView.props?.onShouldStartLoadWithRequest?.({ url, isTopFrame } as never);

it('posts only while a page of the named origins shows, and is not being left', async () => {
  const page = createRef<HostedPageHandle>();
  await render(<HostedPage ref={page} uri={OURS} />);
  const post = (text: string) => page.current?.post(text, [OURS]);

  post('before the load');
  await arrive(`${OURS}/a`);
  mayLoad('https://advert.test/', false);
  post('heard');
  mayLoad('https://evil.test/');
  post('on the way');
  await arrive('https://evil.test/');
  mayLoad(`${OURS}/b`);
  post('on the way back');
  await arrive(`${OURS}/b`);
  post('heard again');

  expect(mockView.postMessage.mock.calls.flat()).toEqual(['heard', 'heard again']);
  expect(mayLoad('file:///data/token')).toBe(false);
});

it.each(['javascript:alert(1)', 'file:///data/token', ''])('never loads %j', async (uri) => {
  mockView.props = undefined;
  await render(<HostedPage uri={uri} />);
  expect(screen.getByText('无法打开链接')).toBeTruthy();
  expect(mockView.props).toBeUndefined();
});
