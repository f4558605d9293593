import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Backdrop } from '@/components/Backdrop';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** What a blind rider hears when it opens. */
  label: string;
  /** A tap beside it and the back key ask for it. */
  onClose: () => void;
  /** It has a button of its own for that, which is all that a blind rider needs. */
  hasWayOut?: boolean;
  children: ReactNode;
}

/** A box in the middle of the screen, for as long as it is mounted. */
export function CentredDialog({ label, onClose, hasWayOut, children }: Props) {
  return (
    <Overlay label={label} onRequestClose={onClose}>
      <Dimmed deep>
        <Backdrop onPress={onClose} isSpoken={!hasWayOut} />
        <View style={styles.box}>{children}</View>
      </Dimmed>
    </Overlay>
  );
}

export const dialogLooks = StyleSheet.create({
  title: { fontSize: s(17), fontWeight: 'bold', textAlign: 'center' },
  line: { fontSize: s(15), textAlign: 'center' },
  note: { fontSize: s(13), textAlign: 'center', color: colors.faintText },
});

const styles = StyleSheet.create({
  box: {
    width: s(310),
    gap: s(14),
    padding: s(20),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
});
