/*
 * Shows the account and the date of the application, and offers the ways on. The back button and
 * the back key go through `leaveToMainTabs`; `withdraw` asks the server to drop the application
 * and leaves only if it agrees; `logInLater` goes to the login page. They all end in `leave`, so
 * the page itself clears nothing.
 */
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { useBackKey } from '@/app/useBackKey';
import { useScreenLife } from '@/app/useScreenLife';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { useUserInfo } from '../session/useUserInfo';

import { leaveToMainTabs, logInLater, withdraw } from './cancelAccount';

/** All that a rider sees whose account is being closed. Every way out ends the session. */
export function LoginOutPage({ route }: ScreenProps<{ createTime?: string } | undefined>) {
  const screen = useScreenLife();
  const userInfo = useUserInfo();
  // The key has to do the same as the header's back button, or it would be a way out past `leave`.
  // `void` drops the promise, which nothing here waits for.
  useBackKey(() => void leaveToMainTabs());
  return (
    <ListPage title="注销账户" onPressBack={leaveToMainTabs}>
      <ListGroup>
        <ListRow label="账号" value={userInfo?.loginName} />
        <ListRow
          label="申请注销时间"
          value={formatTime(route.params?.createTime, 'YYYY年MM月DD日')}
        />
      </ListGroup>
      <Text style={styles.text}>
        您当前的账号正在注销中，无法正常使用。注销将在您注销日期的7个自然日后生效。
      </Text>
      <View style={styles.buttons}>
        <UIButton title="取消注销" onPress={() => withdraw(screen)} />
        <UIButton title="暂不登录" plain onPress={logInLater} />
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: s(16),
    fontSize: s(14),
    lineHeight: s(22),
    color: colors.secondaryText,
  },
  buttons: { alignItems: 'center', gap: s(16), marginTop: s(12) },
});
