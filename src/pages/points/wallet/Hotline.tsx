/*
 * Puts a picture button at the right edge and opens a dialog of phone lines on a tap, keeping only
 * whether that dialog is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { HotlineModal, type PhoneLine } from '@/components/HotlineModal';
import { Icon } from '@/components/Icon';
import { s } from '@/utils/scaleSize';

interface Props {
  title?: string;
  /**
   * A bundled picture, which React Native refers to by number.
   */
  picture?: number;
  lines?: PhoneLine[];
}

/** A button at the edge of the screen, and the numbers that it shows. */
export function Hotline({ title = '客服热线', picture = imgs.common.kfrx_tips, lines }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Icon
        source={picture}
        label={title}
        onPress={() => setIsOpen(true)}
        width={s(71)}
        height={s(82)}
        style={styles.button}
      />
      <HotlineModal modalVisible={isOpen} closeFun={close} title={title} lines={lines} />
    </>
  );
}

/**
 * Placed absolutely, so it floats over its parent and takes no room; the distance counts from the
 * parent's top, not from the bottom.
 */
const styles = StyleSheet.create({ button: { position: 'absolute', top: s(500), right: 0 } });
