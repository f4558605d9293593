import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';

import { Button } from '../Button';

import { useServerPicture } from './useServerPicture';

interface Props {
  /** `uri` is the picture's name on the server. */
  source: { uri: string };
  /** What a blind rider hears. */
  label?: string;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}

/** A picture from the gateway. A tap shows it on the full screen. */
export function MyImageUrl({ source, label = '查看图片', resizeMode = 'contain', style }: Props) {
  const url = useServerPicture(source.uri);
  if (!url) return <View style={style} />;
  const show = () =>
    routerHelper.navigate({
      name: 'BigImageShowPage',
      params: { imgs: [{ url }], defaultIndex: 0 },
    });
  return (
    <Button label={label} onPress={show} style={[styles.tile, style]}>
      <Image source={{ uri: url }} resizeMode={resizeMode} style={styles.picture} />
    </Button>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
