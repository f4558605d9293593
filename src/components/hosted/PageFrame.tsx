/*
 * Shows a web page in the phone's web view and gives the screen a handle to steer it. Links,
 * including those for a new window, pass one rule before they load. Navigation, load and error
 * events keep the back state current and go on to the screen's callbacks. Text for the page goes
 * in as a script that carries the permitted origins.
 */
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { WebView, WebViewNavigation } from 'react-native-webview';
import type { WebViewOpenWindowEvent } from 'react-native-webview/lib/WebViewTypes';

import { riderChanges } from '@/app/pageMemory';
import { OS } from '@/platform/os';
import { refusesAddress } from '@/platform/refusesAddress';

import { PhoneWebView } from '../html/PhoneWebView';

import type { PageFrameProps } from './pageFrameProps';
import { deliver, goTo } from './pageScripts';
import { storageProps } from './storageProps';

/** Whether `runScript` does anything. */
export const RUNS_SCRIPTS: boolean = true;

export function PageFrame({ ref, uri, isPrivate = false, ...props }: PageFrameProps) {
  const view = useRef<WebView>(null);
  // A ref, as `goBack` must answer at once and nothing drawn depends on it.
  const canGoBack = useRef(false);

  // Made once: its methods read only refs and module values, so no props in them can go stale.
  useImperativeHandle(
    ref,
    () => ({
      post: (text, origins) => view.current?.injectJavaScript(deliver(text, origins, OS)),
      goBack() {
        if (canGoBack.current) view.current?.goBack();
        return canGoBack.current;
      },
      reload: () => view.current?.reload(),
      clearCache: () => void (OS === 'android' && view.current?.clearCache(true)),
      runScript: (script) => view.current?.injectJavaScript(script),
    }),
    [],
  );

  const follow = (event: WebViewNavigation) => {
    canGoBack.current = event.canGoBack;
    props.onAddress?.(event.url);
  };

  // A missing `isTopFrame` counts as the top frame, the stricter case. The screen's rule also
  // covers inner frames, and only an explicit false refuses.
  const mayLoad = (url: string, isTopFrame = true) =>
    !(isTopFrame && refusesAddress(url)) && props.mayLoad?.(url) !== false;

  // Sends the present page to the address instead of opening a second window.
  const openHere = ({ nativeEvent: { targetUrl } }: WebViewOpenWindowEvent) => {
    if (mayLoad(targetUrl)) view.current?.injectJavaScript(goTo(targetUrl));
  };

  return (
    <PhoneWebView
      ref={view}
      uri={uri}
      cacheEnabled={!isPrivate}
      {...storageProps(OS, isPrivate, riderChanges())}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => mayLoad(url, isTopFrame)}
      onOpenWindow={props.mayLoad && openHere}
      onNavigationStateChange={follow}
      onLoadStart={() => props.onLoadStart?.()}
      onLoadProgress={({ nativeEvent }) => props.onProgress(nativeEvent.progress)}
      onLoad={({ nativeEvent }) => {
        // Comes before `onLoad`, so that the screen knows the address by the time it hears of the
        // load.
        follow(nativeEvent);
        props.onLoad?.();
      }}
      onError={({ nativeEvent: { domain, description, canGoBack: hasHistory } }) => {
        // A failed load can change the history too, and the back key must still work over the
        // failure.
        canGoBack.current = hasHistory;
        props.onFailure(domain ?? description);
      }}
      renderError={() => <View />}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data, nativeEvent.url)}
    />
  );
}
