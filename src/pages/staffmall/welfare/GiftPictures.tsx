import { ScrollView, StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { usePicturePager } from '@/components/photos/usePicturePager';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { picturesOf } from '@/missions/groups';
import { looks } from '@/pages/points/parts/looks';
import { s } from '@/utils/scaleSize';

import { PriceTag } from './PriceTag';

const SIDE = s(317);

export function GiftPictures({ set }: { set: Mission | undefined }) {
  const pictures = picturesOf(set);
  const { shown, scrollProps } = usePicturePager(0, SIDE);
  return (
    <View style={styles.box}>
      <ScrollView {...scrollProps}>
        {pictures.map((address, at) => (
          <View key={at} style={styles.page}>
            <RemoteImage source={address} style={looks.fill} contentFit="contain" />
          </View>
        ))}
      </ScrollView>
      <PriceTag set={set} />
      {pictures.length > 0 && (
        <Text style={[looks.counter, styles.counter]}>{`${shown + 1}/${pictures.length}`}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: SIDE,
    height: SIDE,
    alignSelf: 'center',
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  page: { width: SIDE, height: SIDE, padding: SIDE * 0.05 },
  counter: { bottom: s(10) },
});
