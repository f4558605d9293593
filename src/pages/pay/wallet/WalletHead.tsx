/*
 * Draws the balance, the top-up button, the link to the payment code and the heading above the
 * movements. It keeps no state and leaves topping up and reloading to its parent; only the link
 * acts on its own, opening the page named in the settings.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { openOrTell } from '@/app/openOrTell';
import { settings } from '@/app/settings/settings';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

/**
 * A missing balance reads '--' and is not coloured as debt, since Number(undefined) is NaN and NaN
 * < 0 is false. A balance of 0 is still drawn as 0, because ?? replaces only null and undefined.
 */
interface Props {
  /** Nothing before the server has told it. */
  balance?: Numeric;
  /**
   * Only greys the button, which still takes taps; onTopUp itself has to decide what happens
   * during a refund.
   */
  isRefunding: boolean;
  onTopUp: () => void;
  /**
   * Called by a tap on the heading of the records, which doubles as a reload button.
   */
  onReload: () => Promise<void>;
}

/** What stands above the wallet's movements. */
export const WalletHead = ({ balance, isRefunding, onTopUp, onReload }: Props) => (
  <View style={styles.head}>
    <View accessible style={styles.balance}>
      <Text style={[styles.money, Number(balance) < 0 && styles.debt]}>
        <Text style={styles.sign}>¥</Text>
        {balance ?? '--'}
      </Text>
      <Text style={styles.caption}>账户余额</Text>
    </View>
    <UIButton title="充值" onPress={onTopUp} containerStyle={isRefunding && styles.grey} />
    <Button label="扫码付" role="link" onPress={() => openOrTell(settings.pages.walletPayQr)}>
      <Image source={imgs.payImg} style={styles.banner} />
    </Button>
    <Button label="充值记录" onPress={onReload} style={styles.records} textStyle={styles.title} />
  </View>
);

/**
 * The head centres its children, so `records` needs alignSelf to span the full width and keep its
 * text at the left.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingTop: s(12) },
  balance: { alignItems: 'center', gap: s(2), marginBottom: s(20) },
  money: { fontSize: s(40), fontWeight: 'bold', color: '#1a1a1a' },
  debt: { color: colors.primary },
  sign: { fontSize: s(20) },
  caption: { fontSize: s(13), color: colors.faintText },
  grey: { backgroundColor: colors.faintText },
  banner: { width: s(360), height: s(180), marginTop: s(20), borderRadius: s(12) },
  records: {
    alignSelf: 'stretch',
    minHeight: s(48),
    justifyContent: 'center',
    marginTop: s(8),
    paddingHorizontal: s(16),
  },
  title: { fontSize: s(16), fontWeight: 'bold' },
});
