/*
 * Draws the purchase panel from its props alone: a close mark, then a sheet with a head row, the
 * terms, the pay button and the bottom inset. It keeps no state, so the parent opens it, closes it
 * and decides through `onPay` whether paying is possible. The panel may take up to 92% of the
 * height and the sheet shrinks within that, so long terms scroll while the head and the pay button
 * stay in view. `PassInfoRow` supplies single lines for a caller to place among the terms.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { BottomInset } from '@/components/BottomInset';
import { Icon } from '@/components/Icon';
import { SlidingPanel } from '@/components/SlidingPanel';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

interface Props {
  visible: boolean;
  /**
   * Also labels the panel. Where it is missing or empty the label falls back to "购买", and the
   * name's text loses its heading role.
   */
  name?: string;
  /**
   * Tested against null and not for truth, so a price of 0 is still drawn as ￥0. It is drawn
   * beside `head` too if both are given.
   */
  price?: Numeric;
  /** Stands in the place of the name and the price. */
  head?: ReactNode;
  payTitle?: string;
  /** Without it the button is disabled. */
  onPay?: () => void | Promise<void>;
  /**
   * Called by the close mark. Paying does not call it, so the parent has to set `visible` to false
   * itself after a purchase.
   */
  onClose: () => void;
  /** The terms: `PassInfoRow`s and what they head. */
  children: ReactNode;
}

/** What is bought, at which price, and the button that pays. Only its own mark closes it. */
export const PurchaseSheet = ({
  visible,
  name,
  price,
  head,
  payTitle = '确认支付',
  onPay,
  onClose,
  children,
}: Props) => (
  <SlidingPanel visible={visible} label={name || '购买'} style={styles.panel}>
    <Icon
      source={imgs.doubleBus.close}
      label="关闭"
      onPress={onClose}
      width={s(28)}
      style={styles.close}
    />
    <View style={styles.sheet}>
      <View style={styles.head}>
        {head ?? (
          <Text style={styles.name} role={name ? 'heading' : undefined}>
            {name}
          </Text>
        )}
        {price != null && (
          <Text style={styles.sign}>
            ￥<Text style={styles.price}>{price}</Text>
          </Text>
        )}
      </View>
      <ScrollView contentContainerStyle={styles.terms}>{children}</ScrollView>
      <UIButton title={payTitle} onPress={onPay} disabled={!onPay} containerStyle={styles.pay} />
      <BottomInset />
    </View>
  </SlidingPanel>
);

/** One term of a purchase, or the heading of what follows. */
export const PassInfoRow = ({ leftText, rightText }: { leftText: string; rightText?: string }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.left}>{leftText}</Text>
    {!!rightText && <Text style={styles.right}>{rightText}</Text>}
  </View>
);

/**
 * `flex: 1` on `name` and `left` takes the free width, which pushes the price and the right-hand
 * text to the edge.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: '92%' },
  close: { alignSelf: 'flex-end', marginRight: s(6) },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: s(16),
    borderTopRightRadius: s(16),
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: s(12), padding: s(16) },
  name: { flex: 1, fontSize: s(18), fontWeight: 'bold' },
  sign: { fontSize: s(14), fontWeight: 'bold', color: colors.primary },
  price: { fontSize: s(26) },
  terms: { gap: s(14), paddingHorizontal: s(16) },
  pay: { alignSelf: 'center', marginVertical: s(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  bar: { width: s(3), height: s(13), borderRadius: s(2), backgroundColor: colors.primary },
  left: { flex: 1, fontSize: s(15), fontWeight: 'bold' },
  right: { fontSize: s(15), color: colors.secondaryText },
});
