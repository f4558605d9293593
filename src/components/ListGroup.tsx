import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';
import { colors } from './theme';

interface Props {
  title?: string;
  /** `ListRow`s */
  children: ReactNode;
}

/** Rows that belong together, on one card. */
export const ListGroup = ({ title, children }: Props) => (
  <View>
    {!!title && (
      <Text style={styles.title} role="heading">
        {title}
      </Text>
    )}
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  title: {
    marginHorizontal: s(16),
    marginBottom: s(8),
    fontSize: s(13),
    color: colors.secondaryText,
  },
  /** Its ground shows through between the rows, as lines. */
  card: {
    gap: StyleSheet.hairlineWidth,
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
});
