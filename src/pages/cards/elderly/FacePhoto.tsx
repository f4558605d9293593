/*
 * Draws a face photo whole, without cropping, inside a square of the given side. With no address,
 * or an empty one, the image is left out and the label read to the rider says so.
 */
import { Image, StyleSheet, View } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** A grey square where there is none. */
export const FacePhoto = ({ uri, side }: { uri?: string | null; side: number }) => (
  <View
    accessible
    role="img"
    aria-label={uri ? '人脸照片' : '没有人脸照片'}
    style={[styles.square, { width: side, height: side }]}
  >
    {!!uri && <Image source={{ uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />}
  </View>
);

const styles = StyleSheet.create({
  square: { borderRadius: s(12), overflow: 'hidden', backgroundColor: colors.line },
});
