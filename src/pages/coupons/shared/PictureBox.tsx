import { Image, StyleSheet, View, type ImageSourcePropType, type ViewProps } from 'react-native';

/** A box as high as its content, which grows with the rider's font: its picture is stretched to fit. */
export const PictureBox = ({
  source,
  children,
  ...props
}: ViewProps & { source: ImageSourcePropType }) => (
  <View {...props}>
    <View style={StyleSheet.absoluteFill}>
      <Image source={source} style={styles.picture} resizeMode="stretch" />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
