/*
 * Tells the stories as full-height pages of a vertical pager, the last of which has the button to
 * the pass page. Scrolling sets `page`, and each change of it replays the entrance of the story,
 * while the arrow on the earlier pages bobs in a loop of its own. One height in the state both
 * sizes the pages and turns a scroll offset into a page number, so the two must stay tied. The
 * entrance and bobbing styles are created once per render and shared by the pages.
 */
import { useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
} from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { animate, NATIVE_DRIVER } from '@/components/animate';
import { Icon } from '@/components/Icon';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { screenSize } from '@/platform/screenSize';
import { s } from '@/utils/scaleSize';

import { stories } from './stories';

const SECOND_MS = 1000;
/**
 * RISE and BOB are plain layout units: unlike the sizes in the styles they do not go through s().
 */
const RISE = 140;
const BOB = 20;

/** Plays anew for each page. */
function useEntrance(page: number) {
  // The initialiser function makes the value once. A new one on each render would cut the style
  // off from the running animation.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Hides the story at once, without waiting for the answer about reduced motion, so that the
    // new page does not start with its text already in place.
    opacity.setValue(0);
    // With reduced motion the duration is 0 and the story is simply there. The animation must
    // still be started, or the opacity would stay at 0.
    void AccessibilityInfo.isReduceMotionEnabled().then((still) =>
      animate(opacity, 1, still ? 0 : SECOND_MS),
    );
  }, [opacity, page]);
  // One value drives both the fade and the rise: at opacity 0.5 the story is 70 above its starting
  // place, at 1 it is 140 above.
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [0, -RISE] });
  return { opacity, transform: [{ translateY }] };
}

/** One timing for up and down: only such a loop runs without the app's thread. */
function useBobbing() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration: SECOND_MS, easing: Easing.linear };
    // Each round starts again from 0. That shows no jump, because the offset is 0 at both ends of
    // the range.
    const loop = Animated.loop(
      Animated.timing(turn, { ...timing, useNativeDriver: NATIVE_DRIVER }),
    );
    loop.start();
    // The loop does not wait for this answer; it is already running and is stopped if motion is to
    // be reduced.
    void AccessibilityInfo.isReduceMotionEnabled().then((still) => still && loop.stop());
    // The loop has no end of its own and would otherwise go on after the screen has gone.
    return () => loop.stop();
  }, [turn]);
  // At 0.25 the arrow is 10 up, at 0.5 it is 20 up, and at 0.75 it is back at 10.
  const translateY = turn.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, -BOB, 0] });
  return { transform: [{ translateY }] };
}

const enter = () => routerHelper.replace({ name: 'DoubleBusPage' });

/** The story of the city's double-deckers, which ends at their pass. */
export function FirstDoubleBusPage() {
  // The screen's height serves until the first layout reports the real one. A reported height of 0
  // is ignored in onLayout, as `follow` divides by this value.
  const [height, setHeight] = useState<number>(screenSize.height);
  const [page, setPage] = useState(0);
  const entrance = useEntrance(page);
  const bobbing = useBobbing();
  // The page changes halfway: with a height of 800, an offset of 390 still gives 0 and 410 gives
  // 1. Setting the same number again does not replay the entrance, since its effect depends on
  // `page`.
  const follow = ({ contentOffset }: NativeScrollEvent) =>
    setPage(Math.round(contentOffset.y / height));
  const pictures = imgs.doubleBus;

  return (
    <View style={styles.screen}>
      <MyHeader leftIconType="circle" statusBarStyle="light-content" style={styles.header} />
      <ScrollView
        pagingEnabled
        tabIndex={0}
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        onLayout={({ nativeEvent }) => setHeight((last) => nativeEvent.layout.height || last)}
      >
        {stories.map(({ picture, paragraphs }, at) => (
          <View key={picture} style={[styles.page, { height }]}>
            <RemoteImage source={pictures.qd_bj} style={StyleSheet.absoluteFill} />
            <Animated.View style={[styles.story, entrance]}>
              <RemoteImage source={pictures[picture]} style={styles.picture} />
              {paragraphs.map((paragraph) => (
                <Text key={paragraph} style={styles.text}>
                  {paragraph}
                </Text>
              ))}
            </Animated.View>
            <View style={styles.foot}>
              {at === stories.length - 1 ? (
                <Icon
                  source={pictures.cyhd}
                  label="参与活动"
                  onPress={enter}
                  width={s(174)}
                  height={s(63)}
                />
              ) : (
                <>
                  <Animated.View style={bobbing}>
                    <Mark source={pictures.slide_up} width={s(19)} height={s(31)} />
                  </Animated.View>
                  <Text style={styles.hint}>上滑屏幕继续</Text>
                </>
              )}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primary },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  page: { alignItems: 'center', overflow: 'hidden' },
  story: { position: 'absolute', top: s(400), width: s(315) },
  picture: { width: s(315), height: s(209), marginBottom: s(8) },
  text: { fontSize: s(14), fontWeight: 'bold', color: colors.surface },
  foot: { position: 'absolute', bottom: s(65), alignItems: 'center' },
  hint: { fontSize: s(12), fontWeight: 'bold', color: colors.surface },
});
