import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { HtmlPage, type PageHandle } from '@/components/html/HtmlPage';
import { Spinner } from '@/components/Spinner';
import { colors } from '@/components/theme';
import { parseRecord } from '@/utils/parseRecord';

import { getHtml } from './getHtml';
import type { MapMessage } from './MapMessage';

export interface MapHandle<Command extends MapMessage> {
  /** Does nothing before the page has loaded: what is to stay on the map is sent from `onLoad`. */
  postMessage(command: Command): void;
}

interface Props<Command extends MapMessage, Answer extends MapMessage> {
  ref?: Ref<MapHandle<Command>>;
  /** The page's text, from its page function. Another text loads another page. */
  source?: string;
  onLoad?: () => void;
  onMessage?: (answer: Answer) => void;
  /** The rider's finger is on the map: whatever the map lies in keeps still until `openScall`. */
  closeScall?: () => void;
  openScall?: () => void;
  /** Under the sign that the map is still loading. */
  loadingText?: string;
  style?: StyleProp<ViewStyle>;
}

/** A map. Its page draws what the screen tells it, and tells what the rider does on it. */
export function AmapWebView<Command extends MapMessage, Answer extends MapMessage>({
  ref,
  source = getHtml(),
  loadingText,
  style,
  ...props
}: Props<Command, Answer>) {
  const page = useRef<PageHandle>(null);
  const [loaded, setLoaded] = useState(false);
  useImperativeHandle(ref, () => ({
    postMessage: (command) => page.current?.post(JSON.stringify(command)),
  }));

  const receive = (text: unknown) => {
    const answer = parseRecord<Answer>(String(text));
    if (answer.action) props.onMessage?.(answer as Answer);
  };

  return (
    <View
      style={[styles.box, style]}
      onTouchStart={props.closeScall}
      onTouchEnd={props.openScall}
      onTouchCancel={props.openScall}
    >
      <HtmlPage
        ref={page}
        html={source}
        title="地图"
        scrolls
        prefersCache
        onLoad={() => {
          setLoaded(true);
          props.onLoad?.();
        }}
        onMessage={receive}
      />
      {!loaded && (
        <View style={styles.loading}>
          {loadingText ? (
            <Spinner text={loadingText} color={colors.faintText} />
          ) : (
            <ActivityIndicator size="large" color="lightgrey" aria-hidden />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: colors.surface },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
