import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { s } from '@/utils/scaleSize';

interface Props {
  count: number;
  onChange: (count: number) => void;
  /** The quantity can be typed, too. */
  hasField?: boolean;
}

/** The whole number that a text begins with, and at least 1; nothing for one that is ignored. */
export function typedQuantity(text: string): number | undefined {
  const count = Number.parseInt(text, 10) || 1;
  return count > 0 && Number.isSafeInteger(count) ? count : undefined;
}

/** A quantity from 1 up. Stock and quotas are the server's to judge. */
export const Stepper = ({ count, onChange, hasField }: Props) => (
  <View style={styles.row}>
    <Icon
      source={imgs.pointsMall.sub_icon}
      label="减少"
      onPress={() => onChange(Math.max(1, count - 1))}
      width={s(24)}
    />
    {hasField ? (
      <TextField
        label="数量"
        numeric
        selectTextOnFocus
        value={String(count)}
        onChangeText={(text) => onChange(typedQuantity(text) ?? count)}
        style={[styles.count, styles.field]}
      />
    ) : (
      <Text style={styles.count} aria-label={`数量${count}`} aria-live="polite">
        {count}
      </Text>
    )}
    <Icon
      source={imgs.pointsMall.add_icon}
      label="增加"
      onPress={() => onChange(count + 1)}
      width={s(24)}
    />
  </View>
);

const styles = StyleSheet.create({
  /** The room for a thumb reaches beyond the line that it stands in. */
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: -s(10), marginRight: -s(10) },
  count: { minWidth: s(20), fontSize: s(15), textAlign: 'center' },
  field: { width: s(36) },
});
