/*
 * Loads the rider's record and lets nickname and signature be edited over it. What was typed is
 * kept apart from the loaded record and laid over it, both for showing and for saving. Saving and
 * deleting the real name are left to the steps in `profileSteps`, which get this screen's life
 * object, and the deletion also the reload.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { UserAnswer, UserRecord } from '@/api/userRecord';
import { loadUserInfo } from '@/app/loadUserInfo';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { formatTime } from '@/utils/formatTime';
import { maskPhone } from '@/utils/masks';
import { s } from '@/utils/scaleSize';

import { askToDeleteRealName, saveProfile } from './profileSteps';
import { RealNameCard } from './RealNameCard';

/** What the rider has told about themselves. */
export function MyInfoPage() {
  // One load serves the first display, `useReload` and the reload after a deletion.
  const load = useLoad(loadUserInfo);
  useReload(load.reload);
  return (
    <ListPage title="个人信息">
      <Loaded of={load}>{(profile) => <Profile profile={profile} reload={load.reload} />}</Loaded>
    </ListPage>
  );
}

interface Props {
  profile: UserAnswer;
  /**
   * Called after the real name has been deleted, so that the card follows the new record.
   */
  reload: () => Promise<unknown>;
}

function Profile({ profile: { tblUsers: user, transDate }, reload }: Props) {
  // Passed to the steps, which show progress, ask questions and go back through it.
  const screen = useScreenLife();
  /** Outlives a reload. */
  const [typed, setTyped] = useState<Pick<UserRecord, 'nickName' | 'remark'>>({});
  // A typed key wins over the server's: with 'A' and 'B' stored and 'C' typed as nickname, the
  // fields show 'C' and 'B'. A field that the rider has emptied stays empty, since its key is
  // there.
  const { nickName, remark } = { ...user, ...typed };
  // `transDate` is shown as it comes, and `registerDate` is formatted only when that is missing or
  // empty. The real-name card needs `isTrue` to be the string '1'; a number 1 wouldn't match.
  // Saving sends the whole user with the typed keys on top, because a record of the typed keys
  // alone would lose the rest.
  return (
    <>
      <ListGroup>
        <ListRow label="手机号" value={maskPhone(user.loginName)} />
        <ListRow label="昵称">
          <TextField
            label="昵称"
            placeholder=""
            value={nickName ?? ''}
            onChangeText={(text) => setTyped({ ...typed, nickName: text })}
            style={styles.nickname}
          />
          <Image source={imgs.mine.bi} style={styles.pencil} />
        </ListRow>
        <ListRow
          label="注册时间"
          value={transDate || formatTime(user.registerDate, 'YYYY-MM-DD HH:mm:ss')}
        />
      </ListGroup>
      <View style={styles.card}>
        <TextField
          label="请输入您的个性签名"
          value={remark ?? ''}
          multiline
          onChangeText={(text) => setTyped({ ...typed, remark: text })}
          style={styles.remark}
        />
      </View>
      {user.isTrue === '1' && (
        <RealNameCard user={user} onDelete={() => askToDeleteRealName(screen, reload)} />
      )}
      <UIButton
        title="保存"
        onPress={() => saveProfile(screen, { ...user, ...typed })}
        containerStyle={styles.save}
      />
    </>
  );
}

/**
 * `minWidth: 0` lets a long nickname shrink within its row instead of pushing the pencil out.
 * `textAlignVertical` makes the signature start at the top on Android.
 */
const styles = StyleSheet.create({
  nickname: { flex: 1, minWidth: 0, fontSize: s(14), textAlign: 'right' },
  pencil: { width: s(16), height: s(16) },
  card: { padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  remark: { minHeight: s(88), fontSize: s(15), textAlignVertical: 'top' },
  save: { alignSelf: 'center' },
});
