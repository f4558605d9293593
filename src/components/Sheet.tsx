import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Backdrop } from './Backdrop';
import { BottomInset } from './BottomInset';
import { Icon } from './Icon';
import { SlidingPanel } from './SlidingPanel';
import { Text } from './Text';
import { colors } from './theme';

interface Props {
  visible: boolean;
  title: string;
  /** A tap beside it and the back key ask for it. */
  onRequestClose: () => void;
  /** A mark in the corner asks for it, too. */
  closeMark?: boolean;
  /** False leaves only the back key and the mark. */
  backdropCloses?: boolean;
  /** Nothing but the mark closes it. */
  onlyByMark?: boolean;
  children: ReactNode;
}

/** A panel that slides up from the bottom of the screen. */
export function Sheet(props: Props) {
  const { visible, title, onRequestClose, onlyByMark = false, children } = props;
  const { closeMark = onlyByMark, backdropCloses = !onlyByMark } = props;
  return (
    <SlidingPanel
      visible={visible}
      label={title}
      onRequestClose={onlyByMark ? undefined : onRequestClose}
      beside={backdropCloses && <Backdrop onPress={onRequestClose} isSpoken={!closeMark} />}
      style={styles.sheet}
    >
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
    </SlidingPanel>
  );
}

const styles = StyleSheet.create({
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
