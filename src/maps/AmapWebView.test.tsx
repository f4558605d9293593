/*
 * Tests the map view against a mocked page that draws nothing and only records its props. The
 * tests play the page by calling those props, and play the screen through the ref and touch
 * events.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { HtmlPage, type HtmlPageProps } from '@/components/html/HtmlPage';

import { AmapWebView, type MapHandle } from './AmapWebView';
import type { MapMessage } from './MapMessage';

jest.mock('@/components/html/HtmlPage', () => ({ HtmlPage: jest.fn(() => null) }));

/**
 * Looked up anew each time, since a render hands the mock fresh callbacks.
 */
const page = () => jest.mocked(HtmlPage).mock.lastCall![0] as HtmlPageProps;

test('waits for its page, and hands on what the two tell each other', () => {
  const onMessage = jest.fn();
  const map = createRef<MapHandle<MapMessage>>();
  render(<AmapWebView ref={map} loadingText="加载中..." onMessage={onMessage} />);
  expect(screen.getByText('加载中...')).toBeVisible();
  act(() => page().onLoad!());
  expect(screen.queryByText('加载中...')).toBeNull();

  const post = jest.fn();
  // The mock never fills the ref it gets, so the test puts a handle there for postMessage to
  // reach.
  (page().ref as React.RefObject<{ post(text: string): void }>).current = { post };
  map.current!.postMessage({ action: 'clear_map' });
  expect(post).toHaveBeenCalledWith('{"action":"clear_map"}');

  // The first three carry no action and are dropped, so just one answer arrives.
  for (const text of ['no JSON', 'null', '{}', '{"action":"mapZoomend","data":13}'])
    page().onMessage(text);
  expect(onMessage.mock.calls).toEqual([[{ action: 'mapZoomend', data: 13 }]]);
});

test('keeps its surroundings still while a finger is on it', () => {
  const calls: string[] = [];
  render(
    <AmapWebView
      closeScall={() => calls.push('still')}
      openScall={() => calls.push('free')}
      style={{ height: 200 }}
    />,
  );
  for (const event of ['touchStart', 'touchEnd', 'touchStart', 'touchCancel'])
    fireEvent(screen.root, event);
  expect(calls).toEqual(['still', 'free', 'still', 'free']);
});
