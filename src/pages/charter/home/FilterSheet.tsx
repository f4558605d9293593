/*
 * Lets the rider set a price limit, a duration and a distance on a full-screen panel. It keeps no
 * choice of its own: each control shows a field of `choices` and reports a change through
 * `onChoose`, so the owner has to merge that change and pass the new filter back down. Reset and
 * confirm are handed to the owner as well, while the header's back and the overlay's close request
 * both end in `onClose`. The only state held here is the position for the slide-in.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { slide } from '@/components/animate';
import { BottomInset } from '@/components/BottomInset';
import { Chips } from '@/components/Chips';
import { MyHeader } from '@/components/MyHeader';
import { Overlay } from '@/components/overlay/Overlay';
import { Slider } from '@/components/Slider';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { screenSize } from '@/platform/screenSize';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';

import { distances, durations, HIGHEST_PRICE, type Filter } from './filter';

interface Props {
  choices: Filter;
  /**
   * Gets just the field that changed, such as `{ priceLimit: 350 }`; the receiver must keep the
   * others.
   */
  onChoose: (change: Partial<Filter>) => void;
  onReset: () => void;
  onConfirm: () => void;
  /** Applies nothing. */
  onClose: () => void;
}

/**
 * Has to divide `HIGHEST_PRICE` evenly for the top of the track to be a whole step: 800 / 50 = 16.
 */
const PRICE_STEP = 50;

/** Comes down over the whole screen. Mount it only while it is to show. */
export function FilterSheet({ choices, onChoose, onReset, onConfirm, onClose }: Props) {
  // The lazy initializer makes the value once, so later renders go on with the same one. It starts
  // a full screen height above the top, which hides the sheet before its first frame.
  const [translateY] = useState(() => new Animated.Value(-screenSize.height));
  // Runs once for each mount, as `translateY` keeps its identity. `void` keeps the result of
  // `slide` from being returned, because React would take it for a cleanup function.
  useEffect(() => void slide(translateY, 0), [translateY]);

  // Given to the slider for both of its events, so the number beside the track follows while the
  // thumb moves.
  const setLimit = (priceLimit: number) => onChoose({ priceLimit });
  return (
    <Overlay label="筛选" onRequestClose={onClose}>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        <MyHeader title="筛选" onPressBack={onClose} />
        <ScrollView contentContainerStyle={styles.content}>
          <Heading text="价格（元）" />
          <View style={look.row}>
            <Text aria-hidden>0</Text>
            <View style={look.fill}>
              <Slider
                label="价格（元）"
                max={HIGHEST_PRICE}
                step={PRICE_STEP}
                value={choices.priceLimit}
                onSlide={setLimit}
                onChange={setLimit}
              />
            </View>
            <Text style={[look.price, styles.limit]} aria-hidden>
              {choices.priceLimit}
            </Text>
          </View>
          <Heading text="用车时长" />
          <Chips
            name="用车时长"
            choices={durations}
            chosen={choices.duration}
            onChoose={(duration) => onChoose({ duration })}
          />
          <Heading text="行程公里" />
          <Chips
            name="行程公里"
            choices={distances}
            chosen={choices.distance}
            onChoose={(distance) => onChoose({ distance })}
          />
        </ScrollView>
        <View style={[look.row, styles.buttons]}>
          <UIButton title="重置" plain onPress={onReset} containerStyle={look.fill} />
          <UIButton title="确定" onPress={onConfirm} containerStyle={look.fill} />
        </View>
        <BottomInset />
      </Animated.View>
    </Overlay>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text style={styles.heading} role="heading">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.surface },
  content: { gap: s(12), paddingHorizontal: s(16) },
  heading: { marginTop: s(16), fontSize: s(15), fontWeight: 'bold' },
  /** Wide enough for every value, so that the track keeps still under the finger. */
  limit: { minWidth: s(44), textAlign: 'right' },
  buttons: { padding: s(16) },
});
