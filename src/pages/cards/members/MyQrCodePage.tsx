/*
 * Shows the rider's QR code, saves it to the album on request, and lists the two steps a relative
 * has to take first. The button hands a ref of the code's view to `saveAlbum`, which takes a
 * picture of it, passes the base64 text to the album and ends in a toast either way.
 */
import { useRef, type RefObject } from 'react';
import { ImageBackground, StyleSheet, View, type ImageRequireSource } from 'react-native';

import { imgs } from '@/assets/imgs';
import { ListPage } from '@/components/ListPage';
import { Mark } from '@/components/Mark';
import { toastUtil } from '@/components/overlay/toast';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { album } from '@/platform/album';
import { snapshot } from '@/platform/snapshot';
import { s } from '@/utils/scaleSize';

/**
 * Handed to `snapshot` with the view; the album is told that the picture is a JPEG.
 */
const QUALITY = 0.9;

/** Puts a picture of a view into the rider's album, and tells how that went. */
async function saveAlbum(viewShot: RefObject<View | null>): Promise<void> {
  // The one `catch` covers both the picture and the saving, so the promise never rejects and the
  // button's handler can leave it alone.
  const outcome = await snapshot(viewShot, QUALITY)
    .then((base64) => album.save(base64, 'jpeg'))
    .catch(() => 'failed');
  // Only `saved` counts as success; `failed` and any other outcome of the album share the other
  // toast.
  if (outcome === 'saved') toastUtil.success('保存成功');
  else toastUtil.fail('保存失败');
}

/** The code that a relative would scan. It carries a sample text. */
export function MyQrCodePage() {
  // Sits on the view right around the code, so the picture holds the code without the card's
  // background or the button. It is null until that view is mounted.
  const code = useRef<View>(null);
  return (
    <ListPage title="我的二维码">
      <ImageBackground source={imgs.mine.myqrcodebg} style={styles.card}>
        {/* Android would leave out a view that only holds another. */}
        <View ref={code} collapsable={false}>
          <QrCode text="abc" size={s(200)} />
        </View>
        <UIButton title="保存至相册" onPress={() => saveAlbum(code)} containerStyle={styles.save} />
      </ImageBackground>
      <View style={styles.steps}>
        <Step number={imgs.mine.one} text="家人在手机上安装澈港公交APP" />
        <View style={styles.rule} />
        <Step number={imgs.mine.two} text="家人注册并登录澈港公交APP" />
      </View>
    </ListPage>
  );
}

/**
 * `number` is the picture of a numeral, not a number, so a further step needs an image of its own.
 */
const Step = ({ number, text }: { number: ImageRequireSource; text: string }) => (
  <View style={styles.step}>
    <Mark source={number} width={s(24)} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: s(343),
    height: s(434),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  save: { width: s(247), marginVertical: s(42) },
  steps: {
    width: s(343),
    alignSelf: 'center',
    paddingHorizontal: s(20),
    borderRadius: s(14),
    backgroundColor: colors.surface,
  },
  step: { minHeight: s(68), flexDirection: 'row', alignItems: 'center', gap: s(12) },
  rule: { height: 1, backgroundColor: colors.line },
  text: { flex: 1, fontSize: s(15) },
});
