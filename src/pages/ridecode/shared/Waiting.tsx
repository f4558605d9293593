import { StyleSheet } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Fills a card until it is known what the rider gets to see. */
export const Waiting = () => (
  <Spinner text="正在加载中" color={colors.secondaryText} style={styles.fill} />
);

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'center', minHeight: s(230) },
});
