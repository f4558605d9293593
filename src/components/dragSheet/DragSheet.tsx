import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { screenSize } from '@/platform/screenSize';
import { s } from '@/utils/scaleSize';

import { usualPlaces, type SheetPlaces } from './sheetDrag';
import { useSheetScroll } from './useSheetScroll';

export interface SheetHandle {
  /** Uncovers what lies behind the sheet. */
  lower: () => void;
  raise: () => void;
}

interface Props {
  ref?: Ref<SheetHandle>;
  /** What the sheet is pulled over. */
  behind: ReactNode;
  /** A finger moves something else, and the sheet keeps still. */
  isHeld?: boolean;
  /** Whether the sheet covers what lies behind it, as `onRaise` told last. */
  isRaised: boolean;
  onRaise: (isRaised: boolean) => void;
  places?: SheetPlaces;
  /** Stands on the sheet's upper edge in place of its bar. */
  grip?: ReactNode;
  children: ReactNode;
}

/** A tall sheet that the rider pulls up over what lies behind it, and on through its content. */
export function DragSheet({ ref, behind, isHeld = false, isRaised, onRaise, ...props }: Props) {
  const { places = usualPlaces, grip, children } = props;
  const { top: statusBar } = useSafeAreaInsets();
  const scroll = useSheetScroll(places, statusBar, (top) => {
    const isNowRaised = top <= places.high + statusBar + 1;
    if (isNowRaised !== isRaised) onRaise(isNowRaised);
  });
  useImperativeHandle(ref, () => ({
    lower: () => scroll.moveTo(places.low),
    raise: () => scroll.moveTo(places.high + statusBar),
  }));

  return (
    <Animated.ScrollView
      {...scroll.scrollProps}
      scrollEnabled={!isHeld}
      showsVerticalScrollIndicator={false}
    >
      <Animated.View style={[styles.behind, { height: places.low + CORNER }, scroll.behind]}>
        {behind}
      </Animated.View>
      {!!grip && <View style={styles.grip}>{grip}</View>}
      <View
        style={[
          styles.sheet,
          { minHeight: screenSize.height - places.high },
          isRaised && !grip && styles.raised,
        ]}
      >
        {!isRaised && !grip && <View style={styles.bar} />}
        {children}
      </View>
    </Animated.ScrollView>
  );
}

const CORNER = s(16);

/** Of the strip at the sheet's top that a grip lies over. */
export const GRIP = 36;

const styles = StyleSheet.create({
  /** It reaches under the sheet's round corners. */
  behind: { marginBottom: -CORNER, backgroundColor: '#c3c3c3' },
  grip: { height: s(GRIP), marginBottom: -s(GRIP), zIndex: 1 },
  sheet: {
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    overflow: 'hidden',
    backgroundColor: '#f7f7f7',
  },
  /** It lies under the screen's header then. */
  raised: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  bar: {
    position: 'absolute',
    top: s(6),
    alignSelf: 'center',
    width: s(45),
    height: s(5),
    borderRadius: s(3),
    backgroundColor: '#999999',
    zIndex: 1,
  },
});
