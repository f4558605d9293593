/*
 * Shows the licence under a header and, after a tap, the same picture in an overlay above the
 * page. One flag, `enlarged`, decides whether the overlay exists: the page's button sets it, and a
 * tap on the enlarged picture or the close icon clears it. Zooming is left to `ZoomablePicture`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { MyHeader } from '@/components/MyHeader';
import { Overlay } from '@/components/overlay/Overlay';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { ZoomablePicture } from './ZoomablePicture';

/** The licence; a tap shows it on the whole screen, where it can be enlarged. */
export function BusinessLicenseDetailPage() {
  // The close icon is placed absolutely in the overlay, so it has to add the inset itself to stay
  // clear of the status bar.
  const { top } = useSafeAreaInsets();
  // Closing removes the viewer altogether, and its zoom with it, so the next opening starts at the
  // picture's own size.
  const [enlarged, setEnlarged] = useState(false);
  const close = () => setEnlarged(false);
  return (
    <View style={styles.page}>
      <MyHeader title="关于我们" />
      <Button label="营业执照，点击放大" onPress={() => setEnlarged(true)} style={styles.fill}>
        <Image source={imgs.mine.businessLicense} style={styles.picture} resizeMode="contain" />
      </Button>
      {enlarged && (
        <Overlay label="营业执照" onRequestClose={routerHelper.goBack}>
          <View style={styles.viewer}>
            <ZoomablePicture source={imgs.mine.businessLicense} alt="营业执照" onTap={close} />
            <Icon
              source={imgs.common.tips_close}
              label="关闭"
              onPress={close}
              width={s(28)}
              style={[styles.close, { top: top + s(8) }]}
            />
          </View>
        </Overlay>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  fill: { flex: 1 },
  picture: { flex: 1, width: '100%' },
  viewer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  close: {
    position: 'absolute',
    right: s(8),
    borderRadius: s(22),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
