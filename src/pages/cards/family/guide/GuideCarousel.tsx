/*
 * Draws pictures to swipe through sideways, with a row of dots below that marks the current one.
 * The scroll view holds one extra page at each end, while useCarousel, told the count without
 * these extras, gives the current picture and the scroll props. The dots are drawn from the
 * adverts themselves, so the extra pages get none.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { HomeAdvert } from '@/api/universal';
import { useCarousel } from '@/components/adverts/useCarousel';
import { RemoteImage } from '@/components/RemoteImage';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const SIZE = { width: s(330), height: s(400) };

/** Pictures that only adorn the guide. At least one. */
export function GuideCarousel({ adverts }: { adverts: HomeAdvert[] }) {
  const { current, scrollProps } = useCarousel(adverts.length, SIZE.width);
  // For the adverts A, B, C the pages are C, A, B, C, A. An id would occur twice among them, so
  // the index is the key.
  const pages = [...adverts.slice(-1), ...adverts, ...adverts.slice(0, 1)];
  return (
    <View style={styles.area}>
      <View style={[styles.window, SIZE]}>
        <ScrollView
          horizontal
          pagingEnabled
          scrollEventThrottle={16}
          scrollEnabled={adverts.length > 1}
          showsHorizontalScrollIndicator={false}
          {...scrollProps}
        >
          {pages.map(({ imageUrl }, at) => (
            <RemoteImage key={at} source={imageUrl} contentFit="contain" style={SIZE} />
          ))}
        </ScrollView>
      </View>
      <View style={styles.dots}>
        {adverts.map(({ id }, at) => (
          <View key={id} style={[styles.dot, at === current && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: s(10) },
  window: { borderRadius: s(12), overflow: 'hidden' },
  dots: { flexDirection: 'row', gap: s(6) },
  dot: { width: s(6), height: s(6), borderRadius: s(3), backgroundColor: colors.placeholder },
  current: { width: s(16), backgroundColor: colors.primary },
});
