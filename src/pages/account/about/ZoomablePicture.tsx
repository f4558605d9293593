/*
 * Turns touches on a picture into a placement, and a touch that hardly moved into `onTap`. The
 * grant records where fingers and picture are; each move asks `follow` for a placement counted
 * from that record; the release looks whether it was still a tap. The placement is state, since it
 * is drawn, while the record sits in a ref.
 */
import { useRef, useState } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ImageSourcePropType,
} from 'react-native';

import { screenSize } from '@/platform/screenSize';

import { follow, UNZOOMED, type Point } from './zoom';

interface Props {
  source: ImageSourcePropType;
  alt: string;
  onTap: () => void;
}

const SCREEN = { x: screenSize.width, y: screenSize.height };

/** A finger on a tap is not quite still. */
const TAP_SLOP = 8;

const fingersOf = ({ nativeEvent }: GestureResponderEvent): Point[] =>
  nativeEvent.touches.map(({ pageX, pageY }) => ({ x: pageX, y: pageY }));

/** Fills the screen. Two fingers make it larger, one moves it. */
export function ZoomablePicture({ source, alt, onTap }: Props) {
  const [placement, setPlacement] = useState(UNZOOMED);
  const gesture = useRef({ from: UNZOOMED, start: [] as Point[], isTap: true });

  const begin = (start: Point[], isTap: boolean) => {
    gesture.current = { from: placement, start, isTap };
  };

  const move = (event: GestureResponderEvent) => {
    const fingers = fingersOf(event);
    const { from, start } = gesture.current;
    // A finger added or lifted starts a new record from the present placement, as `follow` needs
    // equally many fingers in `start` and `now`; otherwise the picture would jump.
    if (fingers.length !== start.length) return begin(fingers, false);
    const [first, now] = [start[0], fingers[0]];
    // A finger that went 3 across and 4 down is 5 away and still taps; 6 and 8 make 10 and do not.
    // Going back to the start does not make it a tap again.
    if (first && now && Math.hypot(now.x - first.x, now.y - first.y) > TAP_SLOP) {
      gesture.current.isTap = false;
    }
    setPlacement(follow(from, start, fingers, SCREEN));
  };

  const release = (event: GestureResponderEvent) => {
    // A browser would go on to tap whatever the picture has covered.
    event.preventDefault();
    if (gesture.current.isTap) onTap();
  };

  const { x, y, scale } = placement;
  return (
    <View
      style={styles.fill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => begin(fingersOf(event), true)}
      onResponderMove={move}
      onResponderRelease={release}
    >
      <Image
        source={source}
        alt={alt}
        aria-label={alt}
        resizeMode="contain"
        style={[
          styles.fill,
          styles.picture,
          { transform: [{ translateX: x }, { translateY: y }, { scale }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** As wide as its parent, not as its file. */
  picture: { width: '100%' },
});
