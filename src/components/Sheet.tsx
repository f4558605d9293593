import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { imgs } from '@/assets/imgs';
import { screenSize } from '@/platform/screenSize';
import { s } from '@/utils/scaleSize';

import { slide } from './animate';
import { BottomInset } from './BottomInset';
import { Button } from './Button';
import { Icon } from './Icon';
import { Overlay } from './overlay/Overlay';
import { Text } from './Text';
import { colors } from './theme';
import { Unspoken } from './Unspoken';

interface Props {
  visible: boolean;
  title: string;
  /** A tap beside it and the back key ask for it. */
  onRequestClose: () => void;
  /** A mark in the corner asks for it, too. */
  closeMark?: boolean;
  children: ReactNode;
}

/** A panel that slides up from the bottom of the screen. */
export function Sheet({ visible, title, onRequestClose, closeMark, children }: Props) {
  const { shown, position } = useSlide(visible);
  const [height, setHeight] = useState<number>(screenSize.height);
  if (!shown) return null;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Overlay label={title} onRequestClose={onRequestClose}>
      <View style={styles.area}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: position }]} />
        <Beside onPress={onRequestClose} isUnspoken={closeMark} />
        <Animated.View onLayout={measure} style={[styles.sheet, { transform: [{ translateY }] }]}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          {closeMark && (
            <Icon
              source={imgs.loginreg.close_time}
              label="关闭"
              onPress={onRequestClose}
              width={s(18)}
              style={styles.close}
            />
          )}
          {children}
          <BottomInset />
        </Animated.View>
      </View>
    </Overlay>
  );
}

/** What the sheet leaves of the screen. A blind rider has no use for it beside a mark. */
function Beside({ onPress, isUnspoken }: { onPress: () => void; isUnspoken?: boolean }) {
  const area = (
    <Button label="关闭" onPress={onPress} style={StyleSheet.absoluteFill}>
      <></>
    </Button>
  );
  return isUnspoken ? <Unspoken style={StyleSheet.absoluteFill}>{area}</Unspoken> : area;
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
  sheet: {
    maxHeight: '80%',
    paddingBottom: s(12),
    borderTopLeftRadius: s(16),
    borderTopRightRadius: s(16),
    backgroundColor: colors.surface,
  },
  title: { paddingVertical: s(16), fontSize: s(17), fontWeight: 'bold', textAlign: 'center' },
  close: { position: 'absolute', top: s(4), right: s(4) },
});
