/*
 * Slides a card in from above that explains the permission, with one button to decline and one to
 * go on. Declining, like a close request from the overlay, only calls onClose. Going on closes the
 * modal first and then asks the phone, with the system settings as the way out when the answer is
 * 'blocked'. The parent is told of the closing, not of the answer.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { slide } from '@/components/animate';
import { Button } from '@/components/Button';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { askForLocation } from '@/platform/location';
import { openSystemSettings } from '@/platform/openSystemSettings';
import { screenSize } from '@/platform/screenSize';
import { s } from '@/utils/scaleSize';

const TITLE = '开启定位权限';
/**
 * One sentence split over two lines; the label joins both parts to the title, so that a screen
 * reader reads them together.
 */
const REASONS = ['用于查看附近站点、线路信息及', '使用路线规划功能'];

/** Where the phone no longer asks, only its settings help. */
async function askForPermission(): Promise<void> {
  // A rejected request becomes undefined, which is not 'blocked', so the settings stay shut and
  // the press ends quietly.
  const answer = await askForLocation().catch(() => undefined);
  if (answer === 'blocked') await openSystemSettings().catch(() => {});
}

/** Says what the position is for, before the phone itself asks. */
export function PositionModal({ onClose }: { onClose: () => void }) {
  // Kept in state so that each render moves the same value. It starts one screen height above the
  // card's place, which is out of sight.
  const [place] = useState(() => new Animated.Value(-screenSize.height));
  // The void keeps the result of slide from being taken for the effect's clean-up.
  useEffect(() => void slide(place, 0), [place]);

  const open = async () => {
    // Closing comes first, so that the modal does not wait behind the phone's own question. The
    // asking touches no state here and can go on after the modal is gone.
    onClose();
    await askForPermission();
  };
  return (
    <Overlay label={[TITLE, ...REASONS].join('，')} onRequestClose={onClose}>
      <Dimmed>
        <Animated.View style={[styles.card, { transform: [{ translateY: place }] }]}>
          <Image source={imgs.home.lc_modal} style={styles.ground} />
          <Image source={imgs.home.lc_bg} style={styles.picture} />
          <Text style={styles.title} role="heading">
            {TITLE}
          </Text>
          {REASONS.map((reason) => (
            <Text key={reason} style={styles.reason}>
              {reason}
            </Text>
          ))}
          <View style={styles.buttons}>
            <Button
              label="取消"
              onPress={onClose}
              style={styles.button}
              textStyle={styles.cancel}
            />
            <Button
              label="去开启"
              onPress={open}
              style={[styles.button, styles.filled]}
              textStyle={styles.open}
            />
          </View>
        </Animated.View>
      </Dimmed>
    </Overlay>
  );
}

/**
 * The picture starts 65 above the card and is 145 high, so it reaches 145 - 65 = 80 into it. That
 * is the card's top padding: change one and the title overlaps the picture or drifts away from it.
 */
const styles = StyleSheet.create({
  card: { width: s(300), height: s(225), alignItems: 'center', paddingTop: s(80) },
  ground: { position: 'absolute', top: 0, width: s(300), height: s(225) },
  /** Stands out above the card. */
  picture: { position: 'absolute', top: -s(65), width: s(165), height: s(145) },
  title: { marginBottom: s(6), fontSize: s(17), fontWeight: 'bold' },
  reason: { fontSize: s(13), lineHeight: s(19), color: colors.secondaryText },
  buttons: { flexDirection: 'row', gap: s(16), marginTop: s(12) },
  button: {
    width: s(120),
    height: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(22),
    borderWidth: 1,
    borderColor: colors.primary,
  },
  filled: { backgroundColor: colors.primary },
  cancel: { fontSize: s(15), color: colors.primary },
  open: { fontSize: s(15), color: colors.surface },
});
