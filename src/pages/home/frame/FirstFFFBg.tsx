/*
 * Draws a single picture, fitted whole into a box of 375 by 667 scaled units and hidden from
 * screen readers, in the middle of a plain ground.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

/** The still start picture, while start-up decides where to go. */
export const FirstFFFBg = () => (
  <View style={styles.page}>
    <Image source={imgs.common.qdy} style={styles.picture} resizeMode="contain" aria-hidden />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f0eced' },
  picture: { width: s(375), height: s(667) },
});
