import { StyleSheet } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** A square picture of goods or of a prize; a grey square without one. */
export const Thumbnail = ({
  address,
  size = s(76),
}: {
  address?: string | null;
  size?: number;
}) => (
  <RemoteImage
    source={address || undefined}
    style={[styles.picture, { width: size, height: size }]}
  />
);

const styles = StyleSheet.create({
  picture: { borderRadius: s(8), backgroundColor: colors.background },
});
