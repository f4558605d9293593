/*
 * Lays one advert over the app, with a close icon and, if a time is given, a countdown. The end of
 * the countdown calls `onSuccess`, which a press on the card also hands to `advertAction`; the
 * close icon calls `onError`. The popup doesn't hide itself: it stays until its caller no longer
 * renders it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Advert } from '@/api/adverts';
import { advertAction } from '@/app/adverts/advertAction';
import { advertLabel } from '@/app/adverts/advertLabel';
import { imgs } from '@/assets/imgs';
import { countDown } from '@/utils/countDown';
import { s } from '@/utils/scaleSize';

import { Button } from '../Button';
import { Icon } from '../Icon';
import { Dimmed } from '../overlay/Dimmed';
import { Overlay } from '../overlay/Overlay';
import { RemoteImage } from '../RemoteImage';
import { Text } from '../Text';
import { colors } from '../theme';

interface Props {
  advert: Advert;
  /** Seconds until it closes by itself; -1: it stays. */
  showTime: number;
  onSuccess: () => void;
  /** The rider closed it. */
  onError: () => void;
}

/**
 * The card cuts off what is higher than this. At the full width that happens to pictures whose
 * width is less than about 0.71 of their height.
 */
const CARD = { width: s(343), maxHeight: s(485) };

/** An advert of the operator over the whole app. The back key leaves it where it is. */
export function AdvertPopup({ advert, showTime, onSuccess, onError }: Props) {
  const { top } = useSafeAreaInsets();
  const [left, setLeft] = useState(showTime);
  // Width divided by height, known once the picture has loaded. Until then a square keeps its
  // place, with the advert's label over it.
  const [ratio, setRatio] = useState<number>();

  // Lets the countdown call the `onSuccess` of the latest render without starting over whenever
  // the caller passes a new function.
  const end = useEffectEvent(onSuccess);
  useEffect(() => {
    if (showTime === -1) return;
    // What `countDown` returns becomes the cleanup of the effect, so the counting stops on
    // removal. With a `showTime` of 3 the text goes from 3 to 2 and 1; a rest of 0 is not shown
    // but calls `end`.
    return countDown(
      (ticks) => showTime - ticks,
      (rest) => (rest > 0 ? setLeft(rest) : end()),
    );
  }, [showTime]);

  return (
    <Overlay label="广告">
      <Dimmed>
        {showTime !== -1 && (
          <Text style={[styles.countdown, { top: top + s(16) }]}>{left}秒后关闭</Text>
        )}
        <Button
          label={advertLabel(advert)}
          onPress={() => advertAction(advert, onSuccess)}
          style={styles.card}
        >
          {!ratio && <Text style={styles.label}>{advertLabel(advert)}</Text>}
          <RemoteImage
            source={advert.coverImgContent}
            style={{ width: CARD.width, aspectRatio: ratio ?? 1 }}
            onLoad={({ source }) => setRatio(source.width / source.height)}
          />
        </Button>
        <Icon
          source={imgs.common.tips_close}
          label="关闭"
          onPress={onError}
          width={s(36)}
          style={styles.close}
        />
      </Dimmed>
    </Overlay>
  );
}

/**
 * `card` takes its width from `CARD`, as the picture does, so both change together.
 */
const styles = StyleSheet.create({
  countdown: {
    position: 'absolute',
    right: s(16),
    paddingHorizontal: s(12),
    paddingVertical: s(5),
    borderRadius: s(14),
    fontSize: s(13),
    color: '#ffffff',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { ...CARD, borderRadius: s(12), overflow: 'hidden', backgroundColor: colors.surface },
  label: {
    position: 'absolute',
    top: '45%',
    alignSelf: 'center',
    fontSize: s(16),
    color: colors.faintText,
  },
  close: { marginTop: s(12) },
});
