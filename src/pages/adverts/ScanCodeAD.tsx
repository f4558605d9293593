/*
 * Shows a success mark for a scan and, below it, a banner for each advert place that has not been
 * closed. Closing a banner adds its place to the state, and the list of open ones is worked out
 * anew on each render.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BannerAd } from '@/components/adverts/BannerAd';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { AdvertisingSpaceID } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

/**
 * The order here is the order on the page.
 */
const places = [AdvertisingSpaceID.smBanner, AdvertisingSpaceID.smBannerTwo];

const BANNER = { width: s(345), height: s(80), borderRadius: s(10) };

/** Tells that a scan went well, over two adverts. */
export function ScanCodeAD() {
  // Lives as long as the mounted page, so a newly opened one starts with both banners. The updater
  // in the close handler builds on the latest list, so two closes in quick succession are both
  // kept.
  const [closed, setClosed] = useState<string[]>([]);
  // With both places open, closing the first leaves just the second.
  const open = places.filter((place) => !closed.includes(place));
  return (
    <View style={styles.page}>
      <MyHeader title="扫码结果" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.mark}>
          <View style={styles.tick} />
        </View>
        <Text style={styles.text}>扫码成功</Text>
        {open.map((place) => (
          <BannerAd
            key={place}
            locationId={place}
            styles={BANNER}
            onFeedAdClose={() => setClosed((before) => [...before, place])}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { alignItems: 'center', paddingTop: s(50), paddingBottom: s(20), gap: s(20) },
  mark: {
    width: s(130),
    height: s(130),
    borderRadius: s(65),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  /** Two sides of a box, turned. */
  tick: {
    width: s(62),
    height: s(34),
    marginTop: s(-16),
    borderLeftWidth: s(9),
    borderBottomWidth: s(9),
    borderColor: colors.surface,
    transform: [{ rotate: '-45deg' }],
  },
  text: { fontSize: s(24), color: colors.primary },
});
