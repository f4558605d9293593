import { StyleSheet, View } from 'react-native';

import { copyText } from '@/app/copyText';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from './looks';
import { TextLink } from './TextLink';

interface Props {
  label: string;
  value?: string | null;
  isPrice?: boolean;
  /** The value can be copied. */
  copies?: boolean;
}

/** One thing that is known of an order. */
export const FactRow = ({ label, value, isPrice, copies }: Props) => (
  <View style={styles.row} accessible={!copies}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, isPrice && looks.price, copies && styles.number]}>{value}</Text>
    {copies && !!value && (
      <TextLink
        text="复制"
        label={`复制${label.replace('：', '')}`}
        onPress={() => copyText(value)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 0, fontSize: s(14), color: colors.secondaryText },
  value: { flex: 1, minWidth: 0, fontSize: s(14), textAlign: 'right' },
  /** Long as it is, it keeps to one line in the large font too. */
  number: { fontSize: s(12) },
});
