/*
 * Shows pictures side by side in a paging scroller, with dots over them when there is more than
 * one. The last picture stands once more before the first, and the first once more after the last,
 * so a swipe can go on past either end. `useCarousel` supplies the scroll props and the index that
 * marks the current dot.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Advert } from '@/api/adverts';
import { advertLabel } from '@/app/adverts/advertLabel';
import { s } from '@/utils/scaleSize';

import { Button } from '../Button';
import { RemoteImage } from '../RemoteImage';
import { colors } from '../theme';

import { useCarousel } from './useCarousel';

export interface PictureSize {
  width: number;
  height: number;
  borderRadius: number;
}

interface Props {
  /** At least one. */
  adverts: Advert[];
  size: PictureSize;
  onPress: (advert: Advert) => Promise<void>;
  /** The picture at this address could not be had. */
  onLost: (address: string) => void;
}

/** More dots than these move together, so that all stay on the picture. */
const FEW = 12;

/** The operator's own pictures, one after the other. */
export function AdvertCarousel({ adverts, size, onPress, onLost }: Props) {
  // A page is as wide as a picture. Three adverts lie as 3, 1, 2, 3, 1, so the first real one
  // starts one width in; `current` is compared with places in `adverts`, which don't count the
  // copies.
  const { current, scrollProps } = useCarousel(adverts.length, size.width);
  // Draws the real pages and the copies alike, so one broken address may be told to `onLost` more
  // than once.
  const picture = (advert: Advert | undefined) => (
    <RemoteImage
      source={advert?.coverImgContent}
      style={size}
      contentFit="contain"
      onError={() => onLost(advert?.coverImgContent ?? '')}
    />
  );
  // The copies are hidden from screen readers and stand outside of a `Button`, so that each advert
  // is met only once there.
  return (
    <View style={[styles.area, size]}>
      <ScrollView
        {...scrollProps}
        horizontal
        pagingEnabled
        scrollEnabled={adverts.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
      >
        <View aria-hidden>{picture(adverts.at(-1))}</View>
        {adverts.map((advert) => (
          <Button key={advert.id} label={advertLabel(advert)} onPress={() => onPress(advert)}>
            {picture(advert)}
          </Button>
        ))}
        <View aria-hidden>{picture(adverts[0])}</View>
      </ScrollView>
      {adverts.length > 1 && (
        <View style={[styles.dots, adverts.length > FEW && styles.manyDots]}>
          {adverts.map((advert, index) => (
            <View key={advert.id} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dots let presses through to the picture beneath. Forty of them would need s(398) even with
 * the small gap, more than 90% of a picture s(343) wide, so `flexShrink` makes them narrower.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', overflow: 'hidden' },
  dots: {
    position: 'absolute',
    bottom: s(8),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: s(6),
    pointerEvents: 'none',
  },
  manyDots: { maxWidth: '90%', gap: s(2) },
  dot: {
    flexShrink: 1,
    width: s(8),
    height: s(8),
    borderRadius: s(4),
    borderWidth: 1,
    borderColor: colors.surface,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  currentDot: { backgroundColor: colors.primary },
});
