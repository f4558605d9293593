/*
 * Shows goods pictures in an overlay, with a pager of full-width pages above a strip of
 * thumbnails, both drawn from the same list in the same order. The index held by `usePicturePager`
 * joins the two: it decides which thumbnail is framed, and a tap on a thumbnail sends the pager to
 * that index. The component keeps no open or closed state, so it stays on screen until its parent
 * reacts to `onClose` and stops rendering it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import { BottomInset } from '@/components/BottomInset';
import { Button } from '@/components/Button';
import { Overlay } from '@/components/overlay/Overlay';
import { usePicturePager } from '@/components/photos/usePicturePager';
import { RemoteImage } from '@/components/RemoteImage';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  pictures: string[];
  /**
   * Index into `pictures`, counted from 0; the spoken labels add 1, so index 0 reads "图片1".
   */
  first: number;
  onClose: () => void;
}

/**
 * The pager and the page style must share this width, or the pager's index and the picture in view
 * would drift apart.
 */
const WIDTH = myConfig.SCREEN_WIDTH;

/** Pictures over the whole screen, with their thumbnails. A tap on the large one closes it. */
export function GoodsAlbum({ pictures, first, onClose }: Props) {
  const { shown, show, scrollProps } = usePicturePager(first, WIDTH);
  return (
    <Overlay label="商品图片" onRequestClose={onClose}>
      <View style={styles.screen}>
        <ScrollView {...scrollProps}>
          {pictures.map((address, at) => (
            <Button key={at} label={`图片${at + 1}，关闭`} onPress={onClose} style={styles.page}>
              <RemoteImage source={address} style={styles.page} contentFit="contain" />
            </Button>
          ))}
        </ScrollView>
        <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.thumbnails}>
          {pictures.map((address, at) => (
            <Button
              key={at}
              role="tab"
              label={`图片${at + 1}`}
              selected={at === shown}
              onPress={() => show(at)}
              style={[styles.frame, at === shown && styles.chosen]}
            >
              <RemoteImage source={address} style={styles.thumbnail} />
            </Button>
          ))}
        </ScrollView>
        <BottomInset />
      </View>
    </Overlay>
  );
}

/**
 * The unchosen `frame` has a transparent border of the same width as the chosen one, so choosing
 * changes a colour and moves nothing. `strip` must not grow, or it would take height from the
 * pager.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#111111' },
  page: { width: WIDTH, flexGrow: 1 },
  strip: { flexGrow: 0 },
  thumbnails: { flexGrow: 1, justifyContent: 'center', gap: s(8), padding: s(16) },
  frame: { borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: colors.surface },
  thumbnail: { width: s(48), height: s(48) },
});
