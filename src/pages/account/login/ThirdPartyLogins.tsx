import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { OS } from '@/platform/os';
import { s } from '@/utils/scaleSize';

import { _getUserInfo } from '../session/logIn';

import { aliLogin } from './aliLogin';
import { iosSignIn } from './iosSignIn';
import { OnePassBtn } from './oneKey/OnePassBtn';
import { useIsShowAli } from './useIsShowAli';

/** The ways in that need no typing. */
export function ThirdPartyLogins({ agreed }: { agreed: boolean }) {
  const isShowAli = useIsShowAli();
  return (
    <View style={styles.box}>
      <Text style={styles.caption}>第三方账号登录</Text>
      <View style={styles.row}>
        {OS === 'ios' && (
          <Icon
            source={imgs.loginreg.appleicon}
            label="通过Apple登录"
            onPress={() => iosSignIn(agreed)}
            width={s(36)}
          />
        )}
        <OnePassBtn successCallBack={_getUserInfo} />
        {isShowAli && (
          <Icon
            source={imgs.mine.Alipay_Icon}
            label="支付宝登录"
            onPress={() => aliLogin(agreed)}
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
