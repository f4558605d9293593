/*
 * Pull to refresh for the web, with a mark drawn over the list. `followPull` reports the finger's
 * distance, which becomes the mark's place; on release the mark goes back, or a refresh starts and
 * holds it in view until `useRefresh` reports the end.
 */
import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '../theme';

import { followPull } from './followPull';
import type { PullRefreshProps } from './PullRefresh';
import { useRefresh } from './useRefresh';

const MARK = 40;
/** The mark follows the finger at half its pace, and no further than this. */
const FARTHEST = 90;
/**
 * In the mark's own pixels: at half pace the finger must travel 120 to start a refresh.
 */
const ENOUGH = 60;

/**
 * A pull of 100 puts the mark at 50; from 180 on it stays at 90.
 */
const markPlace = (distance: number) => Math.min(distance / 2, FARTHEST);

/** The list comes as the child; the mark slides in over it, and nothing in it moves. */
export function PullRefresh({ onRefresh, style, children }: PullRefreshProps) {
  const area = useRef<View>(null);
  const [place, setPlace] = useState(0);
  const [refreshing, refresh] = useRefresh(onRefresh);

  // The pull listeners are attached once, yet this effect event still calls the `refresh` of the
  // latest render.
  const release = useEffectEvent((distance: number) => {
    setPlace(0);
    if (markPlace(distance) >= ENOUGH) void refresh();
  });

  useEffect(() => {
    // The list must be rendered before the mark, since the first child is the one followed.
    const list = (area.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    return followPull(list, {
      onPull: (distance) => setPlace(markPlace(distance)),
      onRelease: (distance) => release(distance),
    });
  }, []);

  // While refreshing, the mark rests at 60, fully opaque, whatever the finger does.
  const shown = refreshing ? ENOUGH : place;
  return (
    <View ref={area} style={[style, styles.area]}>
      {children}
      <div
        aria-hidden
        style={{ ...mark, transform: `translate(-50%, ${shown}px)`, opacity: shown / ENOUGH }}
      >
        {shown > 0 && (
          <ActivityIndicator
            color={colors.primary}
            animating={refreshing}
            hidesWhenStopped={false}
          />
        )}
      </div>
    </View>
  );
}

const styles = StyleSheet.create({ area: { overflow: 'hidden' } });

/**
 * Starts its own height above the area, whose hidden overflow cuts it off until it is pulled down.
 * It takes no pointer events, so the list beneath still gets them.
 */
const mark: CSSProperties = {
  position: 'absolute',
  top: -MARK,
  left: '50%',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: MARK,
  height: MARK,
  borderRadius: MARK,
  background: colors.surface,
  boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  transition: 'transform 0.15s, opacity 0.15s',
  pointerEvents: 'none',
};
