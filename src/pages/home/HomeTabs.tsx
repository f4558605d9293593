/*
 * Draws the three tabs of the home page and the button that explains the public test. The
 * selection belongs to the parent: a tap only reports an index, and the highlight moves when the
 * new value comes back as a prop. The explaining button overlays a gap kept free in the row, so
 * the row and the overlay share their measurements.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { showDialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

/**
 * These numbers are what onSelect reports, and HomePage compares them with its state to choose the
 * content.
 */
export const NEARBY = 0;
export const TRIP = 1;
export const FAVOURITES = 2;

interface Props {
  selected: number;
  onSelect: (index: number) => void;
}

const explainTest = () =>
  void showDialog({
    content:
      '当前实时公交数据处于公开测试阶段，如您发现车辆位置或候车信息不准确，请在“意见反馈”功能中描述您遇到的情况，并尽情吐槽我们，给您带来的一切不便敬请见谅！',
    buttons: [{ text: '知道了', primary: true }],
  });

/** Stations around, trip planning, favourites. */
export function HomeTabs({ selected, onSelect }: Props) {
  // Called as a function and not used as a component, so the buttons become direct children of the
  // row and nothing is mounted anew at each render.
  const tab = (index: number, title: string) => (
    <Button
      role="tab"
      label={title}
      selected={index === selected}
      onPress={() => onSelect(index)}
      style={styles.tab}
    >
      <Text
        style={[styles.title, index === selected && styles.selected]}
        numberOfLines={1}
        maxFontSizeMultiplier={1}
      >
        {title}
      </Text>
      {index === selected && <Image source={imgs.home.activeline} style={styles.line} />}
    </Button>
  );
  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        {tab(NEARBY, '附近站点')}
        <View style={styles.testPlace} />
        {tab(TRIP, '出行规划')}
        <Image source={imgs.home.cxgh_tips} style={styles.tip} />
        {tab(FAVOURITES, '收藏路线')}
      </View>
      <Icon
        source={imgs.common.gc}
        label="公测说明"
        onPress={explainTest}
        width={s(28)}
        height={s(15)}
        style={styles.test}
      />
    </View>
  );
}

/**
 * Used by the row and by the test button, which thus covers the row's full height.
 */
const HEIGHT = s(48);
const SIDE = s(12);
/** Room for the app's larger font, so that nothing moves when another tab is chosen. */
const TAB_WIDTH = s(92);
/**
 * Width of both the empty place in the row and the button above it. The button starts at SIDE +
 * TAB_WIDTH, s(12) + s(92), just where the first tab ends; moving or widening that tab without
 * these constants would part the two.
 */
const TEST_WIDTH = s(40);

const styles = StyleSheet.create({
  tabs: { height: HEIGHT, flexDirection: 'row', paddingHorizontal: SIDE },
  tab: { width: TAB_WIDTH, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: s(15), fontWeight: '500' },
  selected: { fontSize: s(17), fontWeight: '600', color: '#000000' },
  line: { position: 'absolute', bottom: s(2), width: s(24), height: s(6) },
  tip: { width: s(15), height: s(14), marginTop: s(6), marginRight: s(6) },
  testPlace: { width: TEST_WIDTH },
  /** A list of tabs may hold nothing else that can be tapped. */
  test: { position: 'absolute', left: SIDE + TAB_WIDTH, width: TEST_WIDTH, height: HEIGHT },
});
