import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Backdrop } from './Backdrop';
import { Dimmed } from './overlay/Dimmed';
import { Overlay } from './overlay/Overlay';
import { colors } from './theme';

interface Props {
  visible: boolean;
  /** The back key and the end of the time ask for it. */
  onRequestClose: () => void;
  /** Milliseconds after which it asks to be closed, counted from mounting in whole seconds. */
  clostTime?: number;
  /** What a blind rider hears when it opens. */
  label?: string;
  /** A tap beside the box asks to close it, too. */
  tapBesideCloses?: boolean;
  children: ReactNode;
}

const SECOND_MS = 1000;

/** A box in the middle of the dimmed screen. Mount it only while it is to show. */
export function RnModal(props: Props) {
  const { visible, onRequestClose, clostTime, label = '提示', children } = props;
  useTimedClose(onRequestClose, clostTime);
  if (!visible) return null;
  return (
    <Overlay label={label} onRequestClose={onRequestClose}>
      <Dimmed>
        {props.tapBesideCloses && <Backdrop onPress={onRequestClose} />}
        <View style={styles.box}>{children}</View>
      </Dimmed>
    </Overlay>
  );
}

/** Asks at the first whole second after `time`. */
function useTimedClose(close: () => void, time = 0): void {
  const newest = useRef(close);
  useEffect(() => {
    newest.current = close;
  });
  const delay = useRef(time && (Math.floor(time / SECOND_MS) + 1) * SECOND_MS);
  useEffect(() => {
    if (!delay.current) return;
    const timer = setTimeout(() => newest.current(), delay.current);
    return () => clearTimeout(timer);
  }, []);
}

const styles = StyleSheet.create({
  box: {
    width: s(343),
    maxHeight: s(600),
    borderRadius: s(8),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
});
