/*
 * Shows a row of login buttons under the form, chosen by platform and by whether Alipay is there.
 * Apple and Alipay get the consent from the parent and pass it to their login functions, while the
 * one-key button is drawn without it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { OS } from '@/platform/os';
import { alipayManager } from '@/platform/StartHelper';
import { s } from '@/utils/scaleSize';

import { OneKeyButton } from './oneKey/OneKeyButton';
import { logInWithAlipay, logInWithApple } from './thirdPartyLogins';

/** An iPhone can be asked whether Alipay is installed. */
function useHasAlipay(): boolean {
  // True until an answer says otherwise. Off iOS nobody asks, so the Alipay button stays; on iOS
  // it can show briefly and then vanish.
  const [hasAlipay, setHasAlipay] = useState(true);
  // The empty list means one question per mount: an Alipay installed while this is on screen is
  // not noticed until the next mount.
  useEffect(() => {
    if (OS !== 'ios') return;
    // Exactly this answer keeps the button; any other hides it.
    alipayManager.alipayisinstalled((answer) => setHasAlipay(answer === 'cancancan'));
  }, []);
  return hasAlipay;
}

/** The ways in that need no typing. */
export function ThirdPartyLogins({ agreed }: { agreed: boolean }) {
  const hasAlipay = useHasAlipay();
  return (
    <View style={styles.box}>
      <Text style={styles.caption}>第三方账号登录</Text>
      <View style={styles.row}>
        {OS === 'ios' && (
          <Icon
            source={imgs.loginreg.appleicon}
            label="通过Apple登录"
            onPress={() => logInWithApple(agreed)}
            width={s(36)}
          />
        )}
        <OneKeyButton />
        {hasAlipay && (
          <Icon
            source={imgs.mine.Alipay_Icon}
            label="支付宝登录"
            onPress={() => logInWithAlipay(agreed)}
            width={s(36)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: s(4), marginTop: s(12) },
  caption: { fontSize: s(12), color: colors.secondaryText },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(16) },
});
