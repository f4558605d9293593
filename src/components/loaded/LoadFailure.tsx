import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { EmptyView } from '../EmptyView';
import { ReloadButton } from '../ReloadButton';
import { Text } from '../Text';
import { colors } from '../theme';

interface Props {
  onReload: () => unknown;
  /** Without the picture, for a part of a page. */
  small?: boolean;
}

export const FAILED = '加载失败';

/** Stands where no answer has come: nobody knows yet whether there is anything to show. */
export function LoadFailure({ onReload, small }: Props) {
  const button = <ReloadButton onPress={() => void onReload()} />;
  if (!small) return <EmptyView title={FAILED}>{button}</EmptyView>;
  return (
    <View style={styles.small}>
      <Text style={styles.title}>{FAILED}</Text>
      {button}
    </View>
  );
}

const styles = StyleSheet.create({
  small: { alignItems: 'center', paddingTop: s(16) },
  title: { fontSize: s(14), color: colors.secondaryText },
});
