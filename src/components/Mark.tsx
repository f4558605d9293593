import { Image, type ImageRequireSource, type ImageStyle } from 'react-native';

export interface MarkProps {
  /** One of `imgs` that is packaged with the app. */
  source: ImageRequireSource;
  width: number;
  height?: number;
  style?: ImageStyle;
}

/** A small picture that only adorns what a text says. Lists may hold hundreds. */
export const Mark = ({ source, width, height = width, style }: MarkProps) => (
  <Image source={source} style={[{ width, height }, style]} />
);
