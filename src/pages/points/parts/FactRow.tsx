/*
 * Draws a label and its value in one of two forms. A plain value is right-aligned, and a screen
 * reader takes it together with its label. A copyable one stands in a row that may wrap, which is
 * not one accessible element, so that its link can be reached by itself.
 */
import { StyleSheet, View } from 'react-native';

import { copyText } from '@/app/copyText';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from './looks';
import { TextLink } from './TextLink';

interface Props {
  /**
   * The copy link's spoken label drops the first full-width colon: `订单号：` gives `复制订单号`.
   */
  label: string;
  /**
   * Where this is null or empty, a copying row has no link.
   */
  value?: string | null;
  isPrice?: boolean;
  /** The value can be copied. */
  copies?: boolean;
}

/** One thing that is known of an order. A long number that has no room beside its label goes below it. */
export const FactRow = ({ label, value, isPrice, copies }: Props) => (
  <View style={[styles.row, copies && styles.wrapping]} accessible={!copies}>
    <Text style={styles.label}>{label}</Text>
    {copies ? (
      <View style={styles.number}>
        <Text style={styles.digits}>{value}</Text>
        {!!value && (
          <TextLink
            text="复制"
            label={`复制${label.replace('：', '')}`}
            onPress={() => copyText(value)}
          />
        )}
      </View>
    ) : (
      <Text style={[styles.value, isPrice && looks.price]}>{value}</Text>
    )}
  </View>
);

/**
 * `digits` may shrink inside `number`, so a long value breaks instead of pushing the copy link
 * out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  wrapping: { flexWrap: 'wrap', rowGap: s(4) },
  label: { flexShrink: 0, fontSize: s(14), color: colors.secondaryText },
  value: { flex: 1, minWidth: 0, fontSize: s(14), textAlign: 'right' },
  number: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  digits: { flexShrink: 1, fontSize: s(12) },
});
