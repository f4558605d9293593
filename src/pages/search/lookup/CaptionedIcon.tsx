import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** A picture over the word that says what it does. */
export const CaptionedIcon = ({ source, text }: { source: ImageSourcePropType; text: string }) => (
  <View style={styles.box}>
    <Image source={source} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  /** Equally wide whatever it says, so that the pictures of a list stand below each other. */
  box: { minWidth: s(56), alignItems: 'center', gap: s(2) },
  icon: { width: s(22), height: s(22) },
  text: { fontSize: s(11), color: colors.secondaryText },
});
