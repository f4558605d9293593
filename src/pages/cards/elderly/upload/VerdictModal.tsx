/*
 * Shows the outcome of an elderly-card application or inspection as a dialog over a dimmed screen.
 * The verdict alone decides what is seen: its flag picks the picture, and its title and text are
 * shown as they come. The button and the overlay's own close request both end in onClose, so the
 * dialog goes only when its owner takes it away.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { LargeButton } from '../LargeButton';
import { large } from '../largeType';

import type { ApplicationVerdict } from './sendApplication';

export function VerdictModal({
  verdict,
  onClose,
}: {
  verdict: ApplicationVerdict;
  onClose: () => void;
}) {
  const { isAccepted, title, text } = verdict;
  const picture = isAccepted ? imgs.elderly.sucess : imgs.elderly.error;
  return (
    <Overlay label={`${title}，${text}`} onRequestClose={onClose}>
      <Dimmed deep>
        <View style={styles.box}>
          <Mark source={picture} width={s(99)} height={s(104)} style={styles.picture} />
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <Text style={large.centred}>{text}</Text>
          <LargeButton plain title="我知道了" onPress={onClose} containerStyle={styles.button} />
        </View>
      </Dimmed>
    </Overlay>
  );
}

/**
 * The picture stands out 48 above the box. Of its height of 104 that leaves 56 inside, and the top
 * padding of 68 keeps the title 12 below it. Change these numbers together.
 */
const styles = StyleSheet.create({
  box: {
    width: s(300),
    minHeight: s(270),
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: s(16),
    padding: s(24),
    paddingTop: s(68),
    borderRadius: s(16),
    backgroundColor: colors.surface,
  },
  picture: { position: 'absolute', top: -s(48) },
  title: { fontSize: s(24), fontWeight: 'bold', color: colors.primary },
  button: { width: s(220) },
});
