import { useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { riderChanges } from '@/app/pageMemory';
import { OS } from '@/platform/os';
import { refusesAddress } from '@/platform/refusesAddress';
import { isAmong, isWebAddress } from '@/utils/webAddress';

import { useRevival } from '../html/useRevival';

import type { PageFrameProps } from './pageFrameProps';
import { storageProps } from './storageProps';

/** Whether `runScript` does anything. */
export const RUNS_SCRIPTS: boolean = true;

/** With a shorter list the web view would hand other schemes to the system without asking. */
const EVERY_ORIGIN = ['*'];

interface Place {
  address?: string;
  /** A link that is loading. Android tells of the new page only when it already shows. */
  next?: string;
  canGoBack: boolean;
}

export function PageFrame({ ref, uri, isPrivate = false, ...props }: PageFrameProps) {
  const view = useRef<WebView>(null);
  const place = useRef<Place>({ canGoBack: false });
  // Another record would load the page anew.
  const source = useMemo(() => ({ uri }), [uri]);
  const { key, onProcessEnd } = useRevival();

  useImperativeHandle(
    ref,
    () => ({
      post(text, origins) {
        const { address, next = address } = place.current;
        if (isAmong(origins, address) && isAmong(origins, next)) view.current?.postMessage(text);
      },
      goBack() {
        if (place.current.canGoBack) view.current?.goBack();
        return place.current.canGoBack;
      },
      reload: () => view.current?.reload(),
      clearCache: () => void (OS === 'android' && view.current?.clearCache(true)),
      runScript: (script) => view.current?.injectJavaScript(script),
    }),
    [],
  );

  const follow = ({ url, canGoBack }: WebViewNavigation) => {
    place.current = { address: url, canGoBack };
    props.onAddress?.(url);
  };

  const mayLoad = ({ url, isTopFrame = true }: ShouldStartLoadRequest) => {
    if (isTopFrame && refusesAddress(url)) return false;
    if (props.mayLoad?.(url) === false) return false;
    if (isTopFrame && isWebAddress(url)) place.current.next = url;
    return true;
  };

  return (
    <WebView
      key={key}
      {...onProcessEnd}
      ref={view}
      source={source}
      originWhitelist={EVERY_ORIGIN}
      cacheEnabled={!isPrivate}
      {...storageProps(OS, isPrivate, riderChanges())}
      onShouldStartLoadWithRequest={mayLoad}
      onNavigationStateChange={follow}
      onLoadStart={() => props.onLoadStart?.()}
      onLoadProgress={({ nativeEvent }) => props.onProgress(nativeEvent.progress)}
      onLoad={({ nativeEvent }) => {
        follow(nativeEvent);
        props.onLoad?.();
      }}
      onError={({ nativeEvent: { domain, description, canGoBack } }) => {
        place.current.canGoBack = canGoBack;
        props.onFailure(domain ?? description);
      }}
      renderError={() => <View />}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data, nativeEvent.url)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  // Android crashes when a screen with a fully opaque web view is closed.
  page: { flex: 1, opacity: 0.99 },
});
