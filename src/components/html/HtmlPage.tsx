import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface PageHandle {
  post(text: string): void;
}

export interface HtmlPageProps {
  ref?: Ref<PageHandle>;
  html: string;
  /** What a blind rider hears on entering it in a browser. */
  title?: string;
  scrolls?: boolean;
  /** From now on the page hears what is posted to it. */
  onLoad?: () => void;
  onMessage: (text: unknown) => void;
}

/** A page of its own that fills its parent. */
export function HtmlPage({ ref, html, scrolls = false, onLoad, onMessage }: HtmlPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ post: (text) => view.current?.postMessage(text) }));
  return (
    <WebView
      ref={view}
      source={{ html }}
      scrollEnabled={scrolls}
      nestedScrollEnabled={scrolls}
      setBuiltInZoomControls={false}
      onLoad={onLoad}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
