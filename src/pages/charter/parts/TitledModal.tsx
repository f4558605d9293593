/*
 * Puts a fixed title and a closing mark above content that scrolls. It holds no open or closed
 * state: `visible` is constantly true, so the box goes away only when the parent stops rendering
 * it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { RnModal } from '@/components/RnModal';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

interface Props {
  title: string;
  /**
   * Has to make the parent unmount the box; calling it changes nothing in here.
   */
  onClose: () => void;
  children: ReactNode;
}

/** A box that its mark, the back key and a tap beside it close. Mount it only while it is to show. */
export const TitledModal = ({ title, onClose, children }: Props) => (
  <RnModal visible label={title} onRequestClose={onClose} tapBesideCloses>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <Icon
      source={imgs.common.xclose}
      label="关闭"
      onPress={onClose}
      width={s(14)}
      style={styles.close}
    />
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  </RnModal>
);

/**
 * The mark is placed absolutely and takes no room in the layout, so the title's equal side margins
 * keep it centred and clear of the mark.
 */
const styles = StyleSheet.create({
  title: {
    marginHorizontal: s(44),
    marginTop: s(18),
    marginBottom: s(12),
    fontSize: s(17),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  close: { position: 'absolute', top: s(4), right: s(4) },
  content: { paddingHorizontal: s(20), paddingBottom: s(20) },
});
