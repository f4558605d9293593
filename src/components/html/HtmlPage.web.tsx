/*
 * Shows the HTML in a sandboxed iframe and talks with it by window messages, passing on only those
 * that come from this very frame.
 */
import { useImperativeHandle, useLayoutEffect, useRef, type CSSProperties } from 'react';

import type { HtmlPageProps } from './HtmlPage';

/** The frame has no origin: scripts in the HTML reach neither the app nor what it has stored. */
export function HtmlPage({
  ref,
  html,
  title = '正文',
  onLoad,
  onMessage,
  playsVideo,
}: HtmlPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // An origin that is opaque can't be named as a target, so '*' is needed.
    post: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
  }));

  // Without a dependency list it runs after each render, so the listener calls the newest
  // `onMessage`.
  useLayoutEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  });

  return (
    <iframe
      ref={frame}
      srcDoc={html}
      sandbox="allow-scripts"
      allow={playsVideo ? 'autoplay' : undefined}
      title={title}
      onLoad={onLoad}
      style={fill}
    />
  );
}

const fill: CSSProperties = { width: '100%', height: '100%', border: 0 };
