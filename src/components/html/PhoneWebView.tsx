import { useMemo, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

interface Props extends Omit<WebViewProps, 'source'> {
  ref: Ref<WebView>;
  /** The page's address, or else its text. */
  uri?: string;
  html?: string;
}

/** The web view would hand any address that is not on this list to the system, unasked. */
const EVERY_ORIGIN = ['*'];

/** A phone's web view with what every page in it needs. No page gets position, camera or microphone. */
export function PhoneWebView({ uri = '', html, style, ...props }: Props) {
  const [key, setKey] = useState(0);
  // Another record would load the page anew.
  const source = useMemo(() => (html === undefined ? { uri } : { html }), [uri, html]);
  // A phone that is short of memory ends the process behind a web view, which stays blank for good.
  const mountAnew = () => setKey(key + 1);
  return (
    <WebView
      key={key}
      {...props}
      source={source}
      originWhitelist={EVERY_ORIGIN}
      // Android would grant both wherever the app itself may use them: see scripts/patchWebView.js.
      geolocationEnabled={false}
      mediaCapturePermissionGrantType="deny"
      onRenderProcessGone={mountAnew}
      onContentProcessDidTerminate={mountAnew}
      style={[styles.page, style]}
    />
  );
}

const styles = StyleSheet.create({
  // Android crashes when a screen with a fully opaque web view is closed.
  page: { flex: 1, opacity: 0.99 },
});
