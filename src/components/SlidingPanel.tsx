import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { screenSize } from '@/platform/screenSize';

import { slide } from './animate';
import { Overlay } from './overlay/Overlay';
import { colors } from './theme';

interface Props {
  visible: boolean;
  /** What a blind rider hears when it opens. */
  label: string;
  /** The back key asks for it. Without it the key does nothing. */
  onRequestClose?: () => void;
  /** Lies on what the panel leaves of the screen. */
  beside?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Slides its children up from the bottom of the dimmed screen. `Sheet` is its usual look. */
export function SlidingPanel({ visible, label, onRequestClose, beside, style, children }: Props) {
  const { shown, position } = useSlide(visible);
  const [height, setHeight] = useState<number>(screenSize.height);
  if (!shown) return null;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Overlay label={label} onRequestClose={onRequestClose}>
      <View style={styles.area}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: position }]} />
        {beside}
        <Animated.View onLayout={measure} style={[style, { transform: [{ translateY }] }]}>
          {children}
        </Animated.View>
      </View>
    </Overlay>
  );
}

/** 0 is out of sight, 1 in place. What closes stays drawn until it is out of sight. */
function useSlide(visible: boolean) {
  const [position] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(visible);
  if (visible && !shown) setShown(true);

  useEffect(() => {
    if (!shown) return;
    let newest = true;
    void slide(position, visible ? 1 : 0).then(() => {
      if (newest) setShown(visible);
    });
    return () => {
      newest = false;
    };
  }, [position, shown, visible]);

  return { shown, position };
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end' },
  dim: { backgroundColor: colors.dim },
});
