import { Image, type ImageProps } from 'expo-image';

interface Props extends Omit<ImageProps, 'alt' | 'accessible' | 'accessibilityLabel'> {
  /** What a blind rider hears of it. Without it the picture is decoration. */
  alt?: string;
}

/** A picture from the network, which the phone keeps in its cache. */
export const RemoteImage = ({ alt = '', ...props }: Props) => (
  <Image {...props} accessible={!!alt} accessibilityLabel={alt} />
);
