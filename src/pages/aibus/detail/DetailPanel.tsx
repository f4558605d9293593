/*
 * Lays out a panel with a head, a scrolling list and a foot, which the rider drags or toggles
 * between a collapsed height and 85% of the screen. Touches and scroll offsets are noted as they
 * happen, and the panel reads those notes to decide whether a movement is a drag of its own or
 * belongs to the list. The list scrolls only while the panel rests open.
 */
import { useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { FontIncrement } from '@/components/FontIncrement';
import { Mark } from '@/components/Mark';
import { screenSize } from '@/platform/screenSize';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { DraggedPanel } from '../shared/DraggedPanel';
import { look, tints } from '../shared/look';

/** Room for the order's first two cards, in large letters, too. */
export const useCollapsedHeight = (): number => s(340) + s(10) * useContext(FontIncrement);

const SLOP = 5;

/** The panel, and what it has to know of its list to tell a drag from a scroll. */
function panelWithList(collapsed: number) {
  // Plain variables serve here instead of state: they change during a gesture, are read by
  // `claims` alone and need no new render.
  let isInList = false;
  let isListAtTop = true;
  const panel = new DraggedPanel({
    low: collapsed,
    high: screenSize.height * 0.85,
    halfway: 'low',
    // The panel takes a movement that is more vertical than horizontal and at least `SLOP` long.
    // Downwards the list must be at its top, upwards the touch must have begun outside the list.
    // So dx 2, dy 8 is claimed at offset 0, but left to the list at offset 40.
    claims: ({ dx, dy }) =>
      Math.abs(dy) > Math.abs(dx) && Math.abs(dy) >= SLOP && (dy > 0 ? isListAtTop : !isInList),
  });
  /** A touch passes the panel first, then the list if it lies there. Neither takes it. */
  const noteTouch = (where: 'panel' | 'list') => () => {
    // The last call of a touch wins: 'panel' then 'list' leaves this true, while 'panel' alone
    // sets it back to false.
    isInList = where === 'list';
    return false;
  };
  const noteScroll = (offset: number) => void (isListAtTop = offset <= 0);
  return { panel, noteTouch, noteScroll };
}

interface Props {
  head: ReactNode;
  /** The list; `isWhole` unless the panel rests collapsed. */
  cards: (isWhole: boolean) => ReactNode;
  foot: ReactNode;
}

export function DetailPanel({ head, cards, foot }: Props) {
  const collapsed = useCollapsedHeight();
  // The initialiser runs once per mount, so the panel and its notes survive renders. A later
  // change of `collapsed` does not reach this panel.
  const [{ panel, noteTouch, noteScroll }] = useState(() => panelWithList(collapsed));
  const { isOpen, isMoving } = useObserved(panel);
  const list = useRef<ScrollView>(null);
  useEffect(() => {
    // Scrolling is off while collapsed, so without this the list would stay at its old offset and
    // hide the first cards.
    if (!isOpen) list.current?.scrollTo({ y: 0, animated: false });
  }, [isOpen]);

  const restsOpen = isOpen && !isMoving;
  return (
    <Animated.View {...panel.handlers} style={[look.panel, styles.panel, { height: panel.height }]}>
      <View style={look.fill} onStartShouldSetResponderCapture={noteTouch('panel')}>
        <Button label={isOpen ? '收起' : '展开'} onPress={panel.toggle} style={look.grip}>
          <Mark source={restsOpen ? imgs.aiBus.down_icon : imgs.aiBus.up_icon} width={s(20)} />
        </Button>
        {head}
        <View style={look.fill} onStartShouldSetResponderCapture={noteTouch('list')}>
          <ScrollView
            ref={list}
            scrollEnabled={restsOpen}
            bounces={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => noteScroll(nativeEvent.contentOffset.y)}
            contentContainerStyle={styles.cards}
          >
            {cards(isOpen || isMoving)}
          </ScrollView>
        </View>
        <View style={styles.foot}>{foot}</View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: tints.ground, userSelect: 'none' },
  cards: { gap: s(10), paddingHorizontal: s(15) },
  foot: { paddingHorizontal: s(15), paddingVertical: s(10) },
});
