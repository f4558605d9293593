/*
 * Plays the part of the web page: `HtmlPage` is replaced by a mock that draws nothing, and the
 * tests send messages through the `onMessage` it was given. What comes of them is read from the
 * height of the outer view, from the props handed to the mock and from the calls of the callbacks.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { openOrTell } from '@/app/openOrTell';

import { FontIncrement } from './FontIncrement';
import { HtmlPage, type HtmlPageProps } from './html/HtmlPage';
import { WebViewHtmlView } from './WebViewHtmlView';

jest.mock('./html/HtmlPage', () => ({ HtmlPage: jest.fn(() => null) }));
jest.mock('@/app/openOrTell', () => ({ openOrTell: jest.fn() }));

/**
 * Looks up the props of the latest render at each call. A kept `onMessage` would still compare
 * with the height of an earlier render.
 */
const page = () => jest.mocked(HtmlPage).mock.lastCall![0] as HtmlPageProps;
const tell = (message: object) => act(() => page().onMessage(JSON.stringify(message)));
const shown = () => StyleSheet.flatten(screen.root.props.style).height as number;

test('is as high as its page, up to the cap, and scrolls beyond that', () => {
  render(<WebViewHtmlView maxHeight={300} />);
  // Nothing is measured yet, so the height is the provisional 40.
  expect([shown(), page().scrolls]).toEqual([40, false]);
  tell({ width: 300, height: 299 });
  expect([shown(), page().scrolls]).toEqual([299, false]);
  tell({ width: 300, height: 300 });
  expect([shown(), page().scrolls]).toEqual([300, false]);
  // At exactly 300 the page still fits; only above the cap does it scroll, while the view stays at
  // 300.
  tell({ width: 300, height: 310 });
  expect([shown(), page().scrolls]).toEqual([300, true]);
});

test('its text grows with the rider’s font setting', () => {
  render(
    <FontIncrement value={2}>
      <WebViewHtmlView content="<p>规则</p>" />
    </FontIncrement>,
  );
  expect(page().html).toContain('font: 18px');
});

test('tells of each new height once, the size first', () => {
  const told: string[] = [];
  render(
    <WebViewHtmlView
      onSizeUpdated={({ height }) => told.push(`size ${height}`)}
      onLoad={() => told.push('load')}
    />,
  );
  // The 0 equals the height assumed before any report, and the second 120 brings nothing new, so
  // four reports make two pairs of calls.
  for (const height of [0, 120, 120, 200]) tell({ width: 300, height });
  expect(told).toEqual(['size 120', 'load', 'size 200', 'load']);
});

test('a tapped picture opens the viewer, unless the screen has other plans', () => {
  const navigate = jest.spyOn(routerHelper, 'navigate').mockImplementation();
  const tap = { urls: ['a', 'b', 'c'], curIndex: 2 };
  render(<WebViewHtmlView />);
  tell(tap);
  const params = { imgs: [{ url: 'a' }, { url: 'b' }, { url: 'c' }], defaultIndex: 2 };
  expect(navigate.mock.calls).toEqual([[{ name: 'BigImageShowPage', params }]]);

  const onClickImg = jest.fn();
  render(<WebViewHtmlView onClickImg={onClickImg} />);
  tell(tap);
  expect(onClickImg).toHaveBeenCalledWith(tap);

  render(<WebViewHtmlView keepsPictures />);
  tell(tap);
  // Still the one call from the first view: neither the handler of the second nor `keepsPictures`
  // of the third leads to the viewer.
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('opens tapped links outside, and ignores what the page has no business to tell', () => {
  render(<WebViewHtmlView />);
  // The seal is random for each mount, so it is read out of the HTML that was handed to the page.
  const [, seal] = /seal: '(.+?)'/.exec(page().html)!;
  // Without the seal this link must not be opened; the next one carries it.
  tell({ link: 'tel:110' });
  tell({ link: 'https://city.example/notice', seal });
  expect(jest.mocked(openOrTell).mock.calls).toEqual([['https://city.example/notice']]);
  // Each has a missing or wrongly typed field and must leave the height as it was.
  for (const bad of [{}, { height: 'tall' }, { urls: 'a', curIndex: 0 }, { link: 1 }]) tell(bad);
  act(() => page().onMessage('no JSON'));
  act(() => page().onMessage('null'));
  expect(shown()).toBe(40);
});
