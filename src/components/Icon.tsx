import { Image, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from './Button';

interface Props {
  source: ImageSourcePropType;
  /** What a tap does. */
  label: string;
  onPress: () => void | Promise<void>;
  width: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture that can be tapped. */
export function Icon({ source, label, onPress, width, height = width, style }: Props) {
  return (
    <Button label={label} onPress={onPress} style={style}>
      <Image source={source} style={{ width, height }} resizeMode="contain" />
    </Button>
  );
}
