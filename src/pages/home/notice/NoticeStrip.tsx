/*
 * Draws a one-line notice bar: a sign, a text and an arrow inside one button, whose tap opens the
 * list page. The same text is the button's label and the marquee's line, and the marquee decides
 * from the measured width whether it moves at all.
 */
import { Image, StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { MyMarqueeHorizontal } from './MyMarqueeHorizontal';

const SPEED = s(40);
const WIDTH = s(210);

/** The newest notice of the operator; a tap opens all of them. */
export const NoticeStrip = ({ title }: { title?: string }) => {
  // An empty title falls back as well as a missing one, which `??` would not do, so the strip does
  // not stand there without words.
  const text = title || '新版澈港公交app已发布!!';
  return (
    <Button label={text} onPress={() => routerHelper.navigate('NewsListPage')} style={styles.strip}>
      <Image source={imgs.home.afficheNav} style={styles.sign} />
      <MyMarqueeHorizontal text={text} speed={SPEED} width={WIDTH} textStyle={styles.text} />
      <Image source={imgs.common.arrow_right2} style={styles.arrow} />
    </Button>
  );
};

const styles = StyleSheet.create({
  strip: {
    height: s(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: s(12),
    paddingHorizontal: s(12),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  sign: { width: s(58), height: s(22) },
  text: { fontSize: s(14), color: colors.primary },
  arrow: { width: s(14), height: s(14) },
});
