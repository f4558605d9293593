import { StyleSheet } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Spinner } from './Spinner';
import { colors } from './theme';

/** Stands where a list waits for its first answer. */
export const LoadingView = ({ title = '正在加载..' }: { title?: string }) => (
  <Spinner text={title} color={colors.secondaryText} style={styles.fill} />
);

const styles = StyleSheet.create({ fill: { flex: 1, paddingTop: s(40) } });
