/*
 * Draws the top of both retirement pages: the usual header and, below it, the title as lettering
 * beside a calculator icon, all over one background picture.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';
import { MyHeader } from '@/components/MyHeader';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

interface Props {
  title: string;
  /** The title once more, as a picture. */
  lettering: ImageSourcePropType;
}

export const ArtHeader = ({ title, lettering }: Props) => (
  <View>
    <Image source={imgs.retAgeCalc.bg} style={styles.ground} resizeMode="cover" />
    <MyHeader title={title} />
    <Unspoken style={styles.art}>
      <Image source={lettering} style={styles.lettering} />
      <Image source={imgs.retAgeCalc.calc_icon} style={styles.icon} />
    </Unspoken>
  </View>
);

/**
 * The ground is absolute, so it takes no room and stretches to the height that the header and the
 * art row give. It comes first among the children and so lies beneath them.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', width: '100%', height: '100%' },
  art: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: s(24),
    paddingBottom: s(10),
  },
  lettering: { width: s(200), height: s(64) },
  icon: { width: s(96), height: s(88) },
});
