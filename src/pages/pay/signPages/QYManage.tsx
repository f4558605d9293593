/*
 * Shows the sign page of one channel with extra content below the facts. `SignPage` runs the steps
 * from `qiyuanSteps` and draws the state and the button. What is added here is fixed: three
 * numbered pictures joined by arrows, and a note asking the rider to go back to the home page and
 * enter the code page again. It does not depend on the agreement's state, so it looks the same
 * before and after a signing.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { QIYUAN_CHANNEL } from '../channels/sdkChannels';

import { qiyuanSteps } from './qiyuanSteps';
import { SignPage } from './SignPage';

/**
 * The order here is the order on the page, since the numbers come from the index. The texts must
 * differ, because each is also its row's React key.
 */
const GUIDE = [
  { picture: imgs.mine.listOne, text: '去签约' },
  { picture: imgs.mine.listTwo, text: '开通微信免密支付' },
  { picture: imgs.mine.listThree, text: '返回公交app(手动返回)', isStressed: true },
];

/** The agreement of 岐原, with a guide: WeChat does not lead the rider back by itself. */
export const QYManage = () => (
  <SignPage title={QIYUAN_CHANNEL} logo={imgs.mine.QYIcon} type="微信免密支付" steps={qiyuanSteps}>
    <View style={styles.guide}>
      <Text role="heading" style={styles.title}>
        开通指引
      </Text>
      {GUIDE.map(({ picture, text, isStressed }, index) => (
        <Fragment key={text}>
          {index > 0 && <Image source={imgs.mine.toBottom} style={styles.arrow} />}
          <View accessible style={styles.step}>
            <Text style={styles.number}>{index + 1}</Text>
            <Image source={picture} style={styles.picture} resizeMode="contain" />
            <Text style={[styles.text, isStressed && styles.stressed]}>{text}</Text>
          </View>
        </Fragment>
      ))}
    </View>
    <View style={styles.note}>
      <Image source={imgs.mine.amazing} style={styles.mark} />
      <Text style={styles.noteText}>签约后，请返回到首页，重新进入乘车码页</Text>
    </View>
  </SignPage>
);

/**
 * The arrow sits under the middle of the pictures: number 14, gap 10 and half a picture 18 make
 * 42, and half the arrow's width, 7, taken off gives the left margin of 35. A change to one of
 * these widths needs a new `marginLeft`.
 */
const styles = StyleSheet.create({
  guide: { padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  title: { marginBottom: s(10), fontSize: s(15), fontWeight: 'bold' },
  step: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
  number: { width: s(14), fontSize: s(16), fontWeight: 'bold', color: colors.primary },
  picture: { width: s(36), height: s(36) },
  arrow: { width: s(14), height: s(14), marginLeft: s(35), marginVertical: s(2) },
  text: { flex: 1, fontSize: s(14) },
  stressed: { fontSize: s(16), fontWeight: 'bold', color: colors.primary },
  note: { flexDirection: 'row', alignItems: 'center', gap: s(6), paddingHorizontal: s(12) },
  mark: { width: s(16), height: s(16) },
  noteText: { flex: 1, fontSize: s(13), fontWeight: 'bold', color: colors.faintText },
});
