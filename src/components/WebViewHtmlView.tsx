/*
 * Shows HTML in a web page and fits its own height to what the page reports. `htmlDocument` builds
 * the page around the content and a seal; messages come back through `receive`, which sorts them
 * into links, picture taps and sizes. A size goes on to `resize`, whose state then decides the
 * height, the scrolling and whether the spinner still shows.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { openOrTell } from '@/app/openOrTell';

import { FontIncrement } from './FontIncrement';
import { htmlDocument } from './html/htmlDocument';
import { HtmlPage } from './html/HtmlPage';
import { readPageMessage, type ImageTap, type SizeReport } from './html/pageMessage';
import { Spinner } from './Spinner';
import { colors } from './theme';

interface Props {
  /** HTML */
  content?: string;
  /** A page higher than this scrolls inside of it. */
  maxHeight?: number;
  onSizeUpdated?: (size: SizeReport) => void;
  /** Called after each new height. */
  onLoad?: () => void;
  /** In place of the picture viewer. */
  onClickImg?: (tap: ImageTap) => void;
  /** A tap on a picture does nothing. */
  keepsPictures?: boolean;
}

const UNMEASURED_HEIGHT = 40;
/**
 * Never below 400: a screen height of 667 gives 547, one of 480 gives 400 and not 360.
 */
const IOS_MAX_HEIGHT = Math.max(400, myConfig.SCREEN_HEIGHT - 120);
const MAX_HEIGHT = myConfig.IS_IOS ? IOS_MAX_HEIGHT : Infinity;

const showPictures = ({ urls, curIndex }: ImageTap) =>
  routerHelper.navigate({
    name: 'BigImageShowPage',
    params: { imgs: urls.map((url) => ({ url })), defaultIndex: curIndex },
  });

/** Rich text from the server, as high as it needs to be. */
export function WebViewHtmlView({ content = '', onClickImg = showPictures, ...props }: Props) {
  const [pageHeight, setPageHeight] = useState<number>();
  // Made once for each mount. A new seal at each render would change the HTML and no longer match
  // the page that is already loaded.
  const [seal] = useState(() => Math.random().toString(36));
  const fontIncrement = useContext(FontIncrement);
  // A `maxHeight` of 0 counts as none given.
  const maxHeight = props.maxHeight || MAX_HEIGHT;
  // A page that reports 0 also keeps the provisional height, so the view doesn't collapse.
  const height = Math.min(pageHeight || UNMEASURED_HEIGHT, maxHeight);

  const resize = (size: SizeReport) => {
    // No report yet counts as 0. A first report of 0 therefore calls neither callback, but it is
    // stored below and takes the spinner away.
    const changed = size.height !== (pageHeight ?? 0);
    if (changed) props.onSizeUpdated?.(size);
    setPageHeight(size.height);
    if (changed) props.onLoad?.();
  };

  const receive = (text: unknown) => {
    const message = readPageMessage(text);
    if (!message) return;
    if ('link' in message) {
      // A link without the seal of this mount is dropped in silence.
      if (message.seal === seal) void openOrTell(message.link);
    } else if ('urls' in message) {
      if (!props.keepsPictures) onClickImg(message);
    } else resize(message);
  };

  return (
    <View style={[styles.box, { height }]}>
      <HtmlPage
        html={htmlDocument(content, seal, fontIncrement)}
        scrolls={(pageHeight ?? 0) > maxHeight}
        growsText
        onMessage={receive}
      />
      {pageHeight === undefined && (
        <Spinner text="加载中..." color={colors.faintText} style={styles.loading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  loading: { position: 'absolute', top: 0, left: 0, right: 0 },
});
