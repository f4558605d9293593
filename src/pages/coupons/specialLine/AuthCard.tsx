/*
 * Shows whether the rider is logged in and verified, with a button for the next step. `readAuth`
 * works the status out from the session and the stored user, and `looks` turns it into a picture
 * and texts. The button starts `verify`, which does not touch the card: the card reads again when
 * the rider returns to the screen or when the user record is reported as updated.
 */
import { StyleSheet, View } from 'react-native';

import { LoginCheck } from '@/app/gates/LoginCheck';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { useExtra } from '@/components/loaded/useExtra';
import { Mark } from '@/components/Mark';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { replaceStr } from '@/utils/replaceStr';
import { s } from '@/utils/scaleSize';

import { lineStyles } from './lineParts';

/**
 * The keys are the possible values of `authStatus`. `as const` keeps the avatar names literal, so
 * that they can index `imgs.mine`.
 */
const looks = {
  unlogin: { avatar: 'unloginavatar', subtitle: '请先登录后完成身份认证', button: '立即登录' },
  unverified: { avatar: 'loginavatar', subtitle: '请完成用户身份认证', button: '立即实名' },
  verified: { avatar: 'loginavatar', subtitle: '您已完成实名认证', button: '已实名' },
} as const;

interface Auth {
  authStatus: keyof typeof looks;
  title: string;
}

/**
 * Used both for a rider who is not logged in and as the value that `useExtra` starts with.
 */
const NOBODY: Auth = { authStatus: 'unlogin', title: '未登录用户' };

async function readAuth(): Promise<Auth> {
  // Asked before the store is read, so a record left there is not shown without a login.
  if (!(await isUserLogin())) return NOBODY;
  const user = await store.get('userInfo');
  // Only the string "1" counts as verified; a missing record gives "unverified" and the general
  // title.
  return {
    authStatus: user?.isTrue === '1' ? 'verified' : 'unverified',
    title: user?.loginName ? replaceStr(user.loginName, 3, 6, '*') : '已登录用户',
  };
}

/**
 * The real-name check runs inside the callback of the login check, so it is reached after the
 * login, and the toast comes last.
 */
const verify = () =>
  LoginCheck(() => RealNameCheck(undefined, () => toastUtil.success('实名认证成功')));

/** Whether the rider may take a special line, and the way to get there. */
export function AuthCard() {
  const [{ authStatus, title }, load] = useExtra(readAuth, NOBODY);
  // Drops the promise, as neither hook below has a use for it.
  const read = () => void load();
  useReturn(read);
  // The real-name gate tells of each record that it has fetched.
  useEvent('myinfoUpdata', read);

  const { avatar, subtitle, button } = looks[authStatus];
  // A verified rider has nothing left to do: the button is disabled, turns grey and loses its
  // mark.
  const isVerified = authStatus === 'verified';
  return (
    <View style={lineStyles.card}>
      <View style={lineStyles.row}>
        <Mark source={imgs.mine[avatar]} width={s(48)} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
      </View>
      <Button
        label={button}
        onPress={verify}
        disabled={isVerified}
        style={[styles.button, isVerified && styles.done]}
      >
        {!isVerified && <Mark source={imgs.mine.officialUser} width={s(20)} />}
        <Text style={[styles.caption, isVerified && styles.doneCaption]}>{button}</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: s(2) },
  title: { fontSize: s(17), fontWeight: 'bold' },
  subtitle: { fontSize: s(13), color: colors.faintText },
  button: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(8),
    borderRadius: s(22),
    backgroundColor: colors.primary,
  },
  done: { backgroundColor: colors.line },
  caption: { fontSize: s(16), fontWeight: '500', color: colors.surface },
  doneCaption: { color: colors.secondaryText },
});
