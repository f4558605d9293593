/*
 * Drives the phone's page frame through a mocked web view. The mock keeps the props it was last
 * given, so a test can fire events by hand, and runs injected scripts in a separate context that
 * plays the page. What that page hears is collected in a list, apart from what the events claim
 * about its address.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { createContext, runInContext } from 'vm';

import { PageFrame } from './PageFrame';
import type { HostedPageHandle, PageProps } from './pageFrameProps';

jest.mock('@/platform/os', () => ({ OS: 'android' }));
/**
 * The same object that the frame imports from, so setting `OS` here changes the platform it sees.
 */
const phone = jest.requireMock<{ OS: string }>('@/platform/os');
beforeEach(() => (phone.OS = 'android'));

/**
 * Jest lifts `jest.mock` above the declarations and lets its factory use outer variables only if
 * their names begin with `mock`.
 */
const mockView = { injectJavaScript: jest.fn(), props: {} as WebViewProps };
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps & { ref: { current: unknown } }) {
    mockView.props = props;
    // Puts the mock in the frame's ref, so that its calls to `injectJavaScript` arrive here.
    props.ref.current = mockView;
    return null;
  },
}));

const OURS = 'https://bus.example';
const STRANGER = 'https://advert.test';

/** A page that shows, whatever the events say. It would like every comparison to succeed. */
function show(origin: string) {
  const told: string[] = [];
  const listener = (name: string) => ({
    dispatchEvent: ({ data }: { data: string }) => told.push(`${name}: ${data}`),
  });
  const page = createContext({
    location: { origin, assign: (address: string) => told.push(`goes to ${address}`) },
    document: listener('document'),
    window: listener('window'),
    MessageEvent: class {
      data: string;
      constructor(_: string, { data }: { data: string }) {
        this.data = data;
      }
    },
  });
  // Array, string and object methods now return true, so a script that checks the origin through
  // one of them, such as `includes`, would take any page for ours.
  runInContext(
    `for (const { prototype } of [Array, String, Object])
       for (const name of Object.getOwnPropertyNames(prototype))
         if (typeof prototype[name] === 'function') prototype[name] = () => true;`,
    page,
  );
  // From here on scripts run in this page, until `show` is called again.
  mockView.injectJavaScript.mockImplementation((script: string) => runInContext(script, page));
  return told;
}

async function open(props?: Partial<PageProps>) {
  const page = createRef<HostedPageHandle>();
  // Posts on each load, whoever is shown; only the list of origins decides who hears it.
  const greet = () => page.current?.post('"token"', ['https://shop.example', OURS]);
  const ignore = () => {};
  await render(
    <PageFrame
      ref={page}
      uri={OURS}
      onLoad={greet}
      onProgress={ignore}
      onFailure={ignore}
      {...props}
    />,
  );
  return page.current!;
}

const event = (url: string) => ({ nativeEvent: { url, canGoBack: false } }) as never;
const loaded = (url: string) => act(() => mockView.props.onLoad?.(event(url)));
const mayLoad = (url: string, isTopFrame?: boolean) =>
  mockView.props.onShouldStartLoadWithRequest?.({ url, isTopFrame } as never);

it.each([
  ['android', 'document: "token"'],
  ['ios', 'window: "token"'],
])('on %s a stranger that only asks for a page of ours hears nothing', async (os, greeting) => {
  phone.OS = os;
  await open();
  const stranger = show(STRANGER);
  await loaded(STRANGER);
  mayLoad(`${OURS}/answers-without-a-page`);
  if (os === 'ios') {
    await act(() => mockView.props.onNavigationStateChange?.({ url: OURS } as never));
  }
  // The event names our address while the stranger still shows, as when a link answers without a
  // page. The greeting is injected all the same, so the script has to look at the page's own
  // origin.
  await loaded(`${OURS}/answers-without-a-page`);
  expect(stranger).toEqual([]);

  const ours = show(OURS);
  await loaded(OURS);
  expect(ours).toEqual([greeting]);
});

it('a page of ours still hears that it was paid after a link to a download', async () => {
  const page = await open();
  const ours = show(OURS);
  await loaded(OURS);
  // Allowing the download must not make the frame forget that our page still shows.
  expect(mayLoad('https://files.test/receipt.pdf')).toBe(true);
  page.post('paid', [OURS]);
  expect(ours).toEqual(['document: "token"', 'document: paid']);
});

it('a link for a new window follows the rules of all links, and stays in this one', async () => {
  await open();
  // Without a `mayLoad` of the screen's own, the frame sets no handler for new windows.
  expect(mockView.props.onOpenWindow).toBeUndefined();
  await open({ mayLoad: (address) => !address.startsWith('alipay') });
  const ours = show(OURS);
  const openWindow = (targetUrl: string) =>
    mockView.props.onOpenWindow?.({ nativeEvent: { targetUrl } } as never);
  for (const address of ['alipays://pay', 'javascript:steal()', `${OURS}/"rules"`]) {
    openWindow(address);
  }
  // The first address falls to the screen's rule and the second to the frame's; the third arrives
  // with its quotes intact, though it travels inside a script.
  expect(ours).toEqual([`goes to ${OURS}/"rules"`]);
  // An address refused for the whole page may still be loaded by a frame within it.
  expect([mayLoad('file:///data/token'), mayLoad('about:srcdoc', false)]).toEqual([false, true]);
});
