import { Image, View } from 'react-native';

export type PictureSource = string | number | null;

interface Props {
  /** An address, or one of `imgs`. Without it the place stays empty. */
  picture?: PictureSource;
  size: number;
}

/** A square picture of a prize or a place, which a text beside it names. */
export function Picture({ picture, size }: Props) {
  const box = { width: size, height: size, borderRadius: size / 8 };
  if (!picture) return <View style={box} />;
  const source = typeof picture === 'string' ? { uri: picture } : picture;
  return <Image source={source} style={box} resizeMode="contain" />;
}
