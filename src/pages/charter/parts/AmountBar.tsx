/*
 * Lays out an amount with an optional note on the left and an optional button on the right, with
 * any children below that row. It keeps no state; the caller decides what is shown and what the
 * button does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { look } from './look';

interface Props {
  /**
   * Shown as given, so the caller adds any currency sign.
   */
  amount: string;
  /** Under the amount. */
  note?: string;
  /**
   * Left out, there is no button, and the amount's column takes the whole row.
   */
  action?: { title: string; onPress: () => void | Promise<void> };
  /** Under all of it. */
  children?: ReactNode;
}

/** The foot of a screen: what it costs, and the next step. */
export const AmountBar = ({ amount, note, action, children }: Props) => (
  <View style={styles.bar}>
    <View style={look.row}>
      <View style={look.fill}>
        <Text style={[look.price, styles.amount]}>{amount}</Text>
        {!!note && <Text style={look.caption}>{note}</Text>}
      </View>
      {action && <UIButton {...action} containerStyle={styles.button} titleStyle={styles.title} />}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', paddingHorizontal: s(16) },
  amount: { fontSize: s(22) },
  button: { width: s(132), height: s(44) },
  title: { fontSize: s(16) },
});
