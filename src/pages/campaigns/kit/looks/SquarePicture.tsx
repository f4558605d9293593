import { Image, View } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';

export type PictureSource = string | number | null;

interface Props {
  /** An address, or one of `imgs`. Without it the place stays empty. */
  picture?: PictureSource;
  size: number;
}

/** A square picture of a prize or a place, which a text beside it names. */
export function SquarePicture({ picture, size }: Props) {
  const box = { width: size, height: size, borderRadius: size / 8 };
  if (!picture) return <View style={box} />;
  if (typeof picture === 'string')
    return <RemoteImage source={picture} style={box} contentFit="contain" />;
  return <Image source={picture} style={box} resizeMode="contain" />;
}
