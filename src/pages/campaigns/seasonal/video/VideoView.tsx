/*
 * Hosts the video page and talks to it in JSON messages: the order to play goes out once the page
 * has loaded, and reports come back.
 */
import { useRef } from 'react';

import { HtmlPage, type PageHandle } from '@/components/html/HtmlPage';
import { parseRecord } from '@/utils/parseRecord';

import type { VideoOrder, VideoReport } from './videoMessages';
import html from './videoPage.html';

interface Props {
  address: string;
  manner: VideoOrder['action'];
  onLoad?: () => void;
  onLeave?: () => void;
}

/** A video that starts by itself and fills its parent. */
export function VideoView({ address, manner, onLoad, onLeave }: Props) {
  const page = useRef<PageHandle>(null);
  const start = () => {
    page.current?.post(JSON.stringify({ action: manner, data: address } satisfies VideoOrder));
    onLoad?.();
  };
  const receive = (text: unknown) => {
    // Only 'goBack' is acted on; 'videoEnded' passes without effect.
    if (parseRecord<VideoReport>(String(text)).type === 'goBack') onLeave?.();
  };
  // The key remounts the page for a new address, which loads it afresh and so sends a new order. A
  // change of `manner` alone sends none.
  return (
    <HtmlPage
      key={address}
      ref={page}
      html={html}
      title="视频"
      playsVideo
      onLoad={start}
      onMessage={receive}
    />
  );
}
