import type { ReactNode } from 'react';
import {
  Image,
  StatusBar,
  StyleSheet,
  View,
  type StatusBarStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Text } from './Text';

type IconType = 'black' | 'white' | 'circle';

interface Props {
  /** A text, or what else shall fill the middle. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Stands in the place of the back button; null leaves that place empty. */
  leftView?: ReactNode;
  /** The arrow of the back button; "circle" is for a header over a picture. */
  leftIconType?: IconType;
  /** In place of going back. */
  onPressBack?: () => void | Promise<void>;
  rightView?: ReactNode;
  statusBarStyle?: StatusBarStyle;
}

/** The bar at the top of a screen, with the way back. */
export function MyHeader(props: Props) {
  const { title, leftView, leftIconType = 'black', onPressBack = routerHelper.goBack } = props;
  const { top } = useSafeAreaInsets();
  const isText = typeof title !== 'object';
  const side = [styles.side, !isText && styles.narrowSide];
  // A clear bar leaves what lies under it, as a map, within reach.
  const touches = StyleSheet.flatten(props.style)?.backgroundColor ? 'auto' : 'box-none';
  return (
    <View style={[styles.bar, { paddingTop: top }, props.style]} pointerEvents={touches}>
      <StatusBar barStyle={props.statusBarStyle ?? 'dark-content'} />
      <View style={side} pointerEvents="box-none">
        {leftView === undefined ? <Back type={leftIconType} onPress={onPressBack} /> : leftView}
      </View>
      {isText && !!title && (
        <Text style={[styles.title, props.titleStyle]} role="heading" numberOfLines={1}>
          {title}
        </Text>
      )}
      {!isText && title}
      <View style={[side, styles.right]} pointerEvents="box-none">
        {props.rightView}
      </View>
    </View>
  );
}

function Back({ type, onPress }: { type: IconType; onPress: () => void | Promise<void> }) {
  const circle = type === 'circle';
  const arrow = type === 'white' ? imgs.common.arrow_left2 : imgs.common.arrow_left;
  return (
    <Button label="返回" onPress={onPress} style={[styles.back, circle && styles.inset]}>
      <View style={circle && styles.circle}>
        <Image source={arrow} style={styles.arrow} resizeMode="contain" />
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  /** Both sides are equally wide, so that the title stands in the middle. */
  side: { flex: 1, minWidth: s(50), minHeight: s(50), justifyContent: 'center' },
  /** Leaves the width to what fills the middle. */
  narrowSide: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  right: { alignItems: 'flex-end' },
  title: { flexShrink: 1, fontSize: s(16), fontWeight: 'bold' },
  back: {
    width: s(50),
    minHeight: s(50),
    alignItems: 'center',
    justifyContent: 'center',
  },
  inset: { width: s(64) },
  circle: {
    width: s(32),
    height: s(32),
    borderRadius: s(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  arrow: { width: s(8), height: s(16) },
});
