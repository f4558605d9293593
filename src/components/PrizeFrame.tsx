import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Backdrop } from './Backdrop';
import { Icon } from './Icon';
import { Dimmed } from './overlay/Dimmed';
import { Overlay } from './overlay/Overlay';

export interface PrizeFrameProps {
  /** What a blind rider hears when it opens. */
  label: string;
  /** The back key always asks for it. */
  onClose: () => void;
  closeMark?: boolean;
  backdropCloses?: boolean;
  /** In design units. */
  width?: number;
  children: ReactNode;
}

/** Holds a card in the middle of the dimmed screen, with a close mark above its corner. */
export function PrizeFrame(props: PrizeFrameProps) {
  const { label, onClose, closeMark = true, width = 300 } = props;
  return (
    <Overlay label={label} onRequestClose={onClose}>
      <Dimmed deep>
        {props.backdropCloses && <Backdrop onPress={onClose} />}
        <View style={[styles.column, { width: s(width) }]} pointerEvents="box-none">
          {closeMark && (
            <Icon
              source={imgs.eighthBridges.close_icon}
              label="关闭"
              onPress={onClose}
              width={s(28)}
              style={styles.close}
            />
          )}
          {props.children}
        </View>
      </Dimmed>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: '100%', maxHeight: '94%' },
  close: { alignSelf: 'flex-end' },
});
