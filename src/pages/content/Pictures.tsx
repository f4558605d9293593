import { StyleSheet } from 'react-native';

import { MyImageUrl } from '@/components/photos/MyImageUrl';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** The server joins the names of a record's pictures by commas. */
export const pictureNames = (joined: string | null | undefined): string[] =>
  (joined ?? '').split(',').filter(Boolean);

/** Square tiles of the server's pictures, for a row that wraps. */
export const Pictures = ({ names, size }: { names: readonly string[]; size: number }) =>
  names.map((uri, index) => (
    <MyImageUrl
      key={`${index} ${uri}`}
      source={{ uri }}
      label={`查看图片${index + 1}`}
      style={[styles.tile, { width: s(size), height: s(size) }]}
    />
  ));

const styles = StyleSheet.create({
  tile: { borderRadius: s(6), backgroundColor: colors.background },
});
