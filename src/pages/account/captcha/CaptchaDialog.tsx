/*
 * Shows the puzzle page inside a modal and passes its outcome to the caller. Once the page has
 * loaded, it is sent the picture size and the server address, and from these it builds the puzzle
 * by itself. Messages come back as JSON text, and a solved puzzle ends in onSolved. The dialog
 * never closes itself: the caller must stop rendering it, after onSolved as well as after onClose.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import { imgs } from '@/assets/imgs';
import { HtmlPage, type PageHandle } from '@/components/html/HtmlPage';
import { Icon } from '@/components/Icon';
import { RnModal } from '@/components/RnModal';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { parseRecord } from '@/utils/parseRecord';
import { s } from '@/utils/scaleSize';

import puzzle from './puzzle.html';

interface Props {
  onSolved: () => void;
  onClose: () => void;
}

/**
 * The keys w and h are read by name in the page. Under other names the page would fall back to 290
 * by 145 without an error.
 */
const PICTURE = { w: s(290), h: s(145) };
/** Under the picture lies the slider. */
const PAGE_HEIGHT = PICTURE.h + 60;

/** A jigsaw puzzle that keeps machines from sending text messages. */
export function CaptchaDialog({ onSolved, onClose }: Props) {
  const page = useRef<PageHandle>(null);
  // Covers the page with a spinner until it has loaded; the picture itself may still be on its way
  // then.
  const [loaded, setLoaded] = useState(false);

  const show = () => {
    setLoaded(true);
    const data = { ...PICTURE, imgUrl: myConfig.request.baseUrl3 };
    // The page draws nothing before this message, so it is posted from onLoad, when the page can
    // listen.
    page.current?.post(JSON.stringify({ action: 'show', data }));
  };
  const receive = (text: unknown) => {
    // A failed attempt also sends a message, "err", which is passed over here because the page
    // offers a new puzzle by itself after a second.
    if (parseRecord<{ action: string }>(String(text)).action === 'success') onSolved();
  };

  return (
    <RnModal visible onRequestClose={onClose} label="安全验证，拖动下方滑块完成拼图">
      <View style={styles.box}>
        <Text style={styles.caption}>安全验证</Text>
        <Text style={styles.title} role="heading">
          拖动下方滑块完成拼图
        </Text>
        <Icon
          source={imgs.loginreg.close_time}
          label="关闭"
          onPress={onClose}
          width={s(18)}
          style={styles.close}
        />
        <View style={styles.page}>
          <HtmlPage ref={page} html={puzzle} title="拼图" onLoad={show} onMessage={receive} />
          {!loaded && (
            <Spinner
              text="加载中..."
              color={colors.faintText}
              style={[StyleSheet.absoluteFill, styles.loading]}
            />
          )}
        </View>
      </View>
    </RnModal>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: s(16), paddingHorizontal: s(16), paddingBottom: s(20) },
  caption: { fontSize: s(12), color: colors.secondaryText },
  title: { marginTop: s(4), fontSize: s(16), fontWeight: 'bold' },
  close: { position: 'absolute', top: s(8), right: s(8) },
  page: { height: PAGE_HEIGHT, marginTop: s(16) },
  loading: { justifyContent: 'center' },
});
