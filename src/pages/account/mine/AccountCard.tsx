/*
 * Shows who is logged in, or an invitation to log in, as one large button. Everything turns on
 * loginName: it decides the text, the status, the avatar and whether a press opens MyInfoPage or
 * LoginPage. The badge depends only on its address.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { UserRecord } from '@/api/userRecord';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { replaceStr } from '@/utils/replaceStr';
import { s } from '@/utils/scaleSize';

interface Props {
  user: UserRecord | null;
  /** Address of the rider's badge. */
  badge?: string;
}

/** Who is logged in. */
export function AccountCard({ user, badge }: Props) {
  // No record and a record without a loginName are treated alike, as logged out.
  const loginName = user?.loginName;
  const name = loginName ? replaceStr(loginName, 3, 6, '*') : '我要登录';
  // A loginName proves that user isn't null, so isTrue can be read directly. It is compared with
  // the text '1'. The status stays empty for someone logged out.
  const status = loginName ? `已登录${user.isTrue === '1' ? '  已实名' : ''}` : '';
  // The label joins name and status for screen readers; filter drops an empty status, so no stray
  // comma remains after "我要登录".
  return (
    <Button
      label={[name, status].filter(Boolean).join('，')}
      onPress={() => routerHelper.navigate(loginName ? 'MyInfoPage' : 'LoginPage')}
      style={styles.card}
    >
      <Image
        source={loginName ? imgs.mine.loginavatar : imgs.mine.unloginavatar}
        style={styles.avatar}
      />
      <View>
        <View style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          {!!badge && <Image source={{ uri: badge }} style={styles.badge} resizeMode="contain" />}
        </View>
        {!!status && <Text style={styles.status}>{status}</Text>}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  /** It leaves the picture's bus on view. */
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(14),
    minHeight: s(114),
    padding: s(8),
  },
  avatar: { width: s(60), height: s(60) },
  line: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  name: { fontSize: s(20), fontWeight: 'bold' },
  badge: { width: s(44), height: s(20) },
  status: { marginTop: s(4), fontSize: s(13), color: colors.secondaryText },
});
