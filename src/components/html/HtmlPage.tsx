import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import type { WebView } from 'react-native-webview';

import { PhoneWebView } from './PhoneWebView';

export interface PageHandle {
  post(text: string): void;
}

export interface HtmlPageProps {
  ref?: Ref<PageHandle>;
  html: string;
  /** What a blind rider hears on entering it in a browser. */
  title?: string;
  scrolls?: boolean;
  /** Its texts follow the phone's font setting, which would break a page of drawings. */
  growsText?: boolean;
  /** What the page loads comes from the phone's cache wherever that has it, however old it is. */
  prefersCache?: boolean;
  /** Its videos play inside of it, and start without a tap. */
  playsVideo?: boolean;
  /** From now on the page hears what is posted to it. */
  onLoad?: () => void;
  onMessage: (text: unknown) => void;
}

/** Whatever its scripts try, nothing takes the page's place. It may frame a site, such as a player. */
const isOwnText = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) =>
  url.startsWith('about:') || (isTopFrame === false && /^https?:/i.test(url));

/** A page of its own that fills its parent. */
export function HtmlPage({ ref, html, scrolls = false, ...props }: HtmlPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ post: (text) => view.current?.postMessage(text) }));
  return (
    <PhoneWebView
      ref={view}
      html={html}
      onShouldStartLoadWithRequest={isOwnText}
      setSupportMultipleWindows={false}
      scrollEnabled={scrolls}
      nestedScrollEnabled={scrolls}
      cacheMode={props.prefersCache ? 'LOAD_CACHE_ELSE_NETWORK' : 'LOAD_DEFAULT'}
      setBuiltInZoomControls={false}
      textZoom={props.growsText ? undefined : 100}
      allowsInlineMediaPlayback={props.playsVideo}
      mediaPlaybackRequiresUserAction={!props.playsVideo}
      onLoad={props.onLoad}
      onMessage={({ nativeEvent }) => props.onMessage(nativeEvent.data)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
