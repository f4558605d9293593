import { useImperativeHandle, useLayoutEffect, useRef, type CSSProperties } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';
import { onNativeEvent } from '@/platform/nativeEvents';
import { OS } from '@/platform/os';
import { callPhone } from '@/platform/standIn/phone';
import { isWebAddress } from '@/utils/webAddress';

import { keepToOneWindow } from './keepToOneWindow';
import type { PageFrameProps } from './pageFrameProps';

export const RUNS_SCRIPTS = false;

/** The page keeps its own origin, but can't lead the app's window away. */
const SANDBOX = 'allow-scripts allow-same-origin allow-forms allow-modals';

/** A page of another origin keeps its address to itself. */
function addressOf(page: Window | null | undefined): string | undefined {
  try {
    return page?.location.href;
  } catch {
    return undefined;
  }
}

/**
 * A frame reports neither links nor failures: `phone.emit('WebView', 'link', address)` and
 * `phone.emit('WebView', 'error', name)` play them to the screen on top.
 */
export function PageFrame({ ref, uri, title = '网页', ...props }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isOnTop = useScreenFocus();
  /** The pages visited, the one that shows last, and the one that was asked for. */
  const trail = useRef<(string | undefined)[]>([]);
  const asked = useRef<string | undefined>(uri);

  const page = () => frame.current?.contentWindow;

  const load = (address: string) => {
    asked.current = address;
    props.onProgress(0);
    props.onLoadStart?.();
    page()?.location.replace(address);
  };

  const followLink = (address: string) => {
    if (props.mayLoad?.(address) !== false && isWebAddress(address)) load(address);
  };

  const goBack = () => {
    const index = trail.current.slice(0, -1).findLastIndex(Boolean);
    if (index >= 0) load(trail.current.splice(index)[0]!);
    return index >= 0;
  };

  const arrive = () => {
    const address = addressOf(page()) ?? asked.current;
    asked.current = undefined;
    if (page() && props.mayLoad) keepToOneWindow(page()!, followLink);
    if (!address || address !== trail.current.at(-1)) trail.current.push(address);
    if (address) props.onAddress?.(address);
    props.onLoad?.();
  };

  useImperativeHandle(ref, () => ({
    // The browser hands it over only where the name is the page's.
    post: (text, origins) => origins.forEach((origin) => page()?.postMessage(text, origin)),
    goBack,
    reload: () => load(trail.current.at(-1) ?? uri),
    clearCache: () => void (OS === 'android' && callPhone('WebView', 'clearCache')),
    runScript: () => {},
  }));

  useLayoutEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      if (source === page() && typeof data === 'string') props.onMessage?.(data, origin);
    };
    const played = [
      onNativeEvent<string>('WebView', 'link', (address) => isOnTop && followLink(address)),
      onNativeEvent<string>('WebView', 'error', (name) => isOnTop && props.onFailure(name)),
    ];
    window.addEventListener('message', receive);
    return () => {
      window.removeEventListener('message', receive);
      played.forEach((subscription) => subscription.remove());
    };
  });

  return (
    <iframe ref={frame} src={uri} sandbox={SANDBOX} title={title} onLoad={arrive} style={fill} />
  );
}

const fill: CSSProperties = { flex: 1, width: '100%', minHeight: 0, border: 0 };
