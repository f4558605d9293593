/*
 * Lets the rider choose between two text sizes and keeps the choice in local state, from which the
 * preview, the slider and its spoken value are all drawn. Only the button hands the chosen
 * increment to apply, which changes the running app, stores the size and leaves the page.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { Slider } from '@/components/Slider';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { FontPreview } from './FontPreview';

/** Points that each choice adds to every text. */
const STANDARD = 0;
/**
 * Also the value that the config must equal for the page to open on the large size.
 */
const LARGE = 2;

/**
 * The config is set before the event goes out, so that a listener reading it finds the new
 * increment. The page closes after the save has finished; if the save rejects, the page stays open
 * although the config has already changed.
 */
async function apply(increment: number): Promise<void> {
  myConfig.ADD_FONT_SISE = increment;
  eventBus.emit('CHANGE_FONT_SIZE');
  await store.save('ADD_FONT_SISE', increment);
  routerHelper.goBack();
}

/** The size of all texts. A rider who goes back without "完成" changes nothing. */
export function SetFontSizePage() {
  // Read from the config on the first render only. A value that is neither size counts as
  // standard: with 1 in the config, large is false and "完成" stores 0.
  const [large, setLarge] = useState(myConfig.ADD_FONT_SISE === LARGE);
  const increment = large ? LARGE : STANDARD;
  return (
    <View style={styles.page}>
      <MyHeader title="字体大小" />
      <FontPreview increment={increment} />
      <View style={styles.panel}>
        <View style={styles.ends}>
          <View style={styles.end}>
            <Image source={imgs.mine.biaozhunfontsize} style={styles.letter} />
            <Text>标准</Text>
          </View>
          <View style={styles.end}>
            <Image source={imgs.mine.dafontsize} style={styles.letter} />
            <Text>大字体</Text>
          </View>
        </View>
        <Slider
          label="字体大小"
          max={1}
          value={Number(large)}
          valueText={large ? '大字体' : '标准'}
          onChange={(size) => setLarge(size === 1)}
        />
        <UIButton title="完成" onPress={() => apply(increment)} containerStyle={styles.done} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  panel: {
    paddingTop: s(20),
    paddingHorizontal: s(24),
    borderTopLeftRadius: s(20),
    borderTopRightRadius: s(20),
    backgroundColor: colors.surface,
    paddingBottom: s(20),
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { alignItems: 'center', gap: s(4) },
  letter: { width: s(20), height: s(20) },
  done: { alignSelf: 'center', marginTop: s(20) },
});
