/*
 * Renders the phone's page with the web view replaced by a bare element, whose props can be read
 * and events fired.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { HtmlPage } from './HtmlPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const webView = () => screen.UNSAFE_getByType(WebView);

beforeEach(() => void render(<HtmlPage html="<p>通知</p>" onMessage={() => {}} />));

test.each(['renderProcessGone', 'contentProcessDidTerminate'])('is mounted anew at %s', (end) => {
  const ended = webView();
  fireEvent(ended, end);
  // A new `key` gives another instance, where a mere rerender would keep this one.
  expect(webView() === ended).toBe(false);
});

// A frame counts as the top one unless `isTopFrame` is exactly false, so undefined is refused like
// true.
test.each([
  ['about:blank', true, true],
  ['https://elsewhere.example/', true, false],
  ['https://elsewhere.example/', undefined, false],
  ['https://player.example/', false, true],
  ['tel:110', false, false],
])('%s, as the top frame %s, loads: %s', (url, isTopFrame, loads) => {
  const mayLoad = (webView().props as WebViewProps).onShouldStartLoadWithRequest!;
  expect(mayLoad({ url, isTopFrame } as Parameters<typeof mayLoad>[0])).toBe(loads);
});
