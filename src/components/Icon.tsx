import {
  Image,
  StyleSheet,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';

interface Props {
  source: ImageSourcePropType;
  /** What a tap does. */
  label: string;
  onPress: () => void | Promise<void>;
  /** Of the picture. Around it there is always room for a thumb. */
  width: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture that can be tapped. */
export const Icon = ({ source, label, onPress, width, height = width, style }: Props) => (
  <Button label={label} onPress={onPress} style={[styles.area, style]}>
    <Image source={source} style={{ width, height }} resizeMode="contain" />
  </Button>
);

const styles = StyleSheet.create({
  area: { minWidth: s(44), minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
});
