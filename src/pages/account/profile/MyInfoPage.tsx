import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { UserRecord } from '@/api/userRecord';
import { imgs } from '@/assets/imgs';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { Spinner } from '@/components/Spinner';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { formatTime } from '@/utils/formatTime';
import { maskPhone } from '@/utils/masks';
import { s } from '@/utils/scaleSize';

import { _updateUser } from './_updateUser';
import { deleteRealNameHandel } from './deleteRealNameHandel';
import { EditedText } from './EditedText';
import { RealNameCard } from './RealNameCard';
import { useProfile } from './useProfile';

/** What the rider has told about themselves. */
export function MyInfoPage() {
  const { profile, _getUserInfo } = useProfile();
  const user = profile?.tblUsers;
  const typed = useRef<Partial<UserRecord>>({});

  const save = async () => {
    if (user) await _updateUser({ ...user, ...typed.current });
  };

  return (
    <ListPage title="个人信息">
      <ListGroup>
        <ListRow label="手机号" value={maskPhone(user?.loginName)} />
        <ListRow label="昵称">
          <EditedText
            label="昵称"
            placeholder=""
            stored={user?.nickName}
            editable={!!user}
            onChangeText={(nickName) => (typed.current.nickName = nickName)}
            style={styles.nickname}
          />
          <Image source={imgs.mine.bi} style={styles.pencil} />
        </ListRow>
        <ListRow
          label="注册时间"
          value={profile?.transDate || formatTime(user?.registerDate, 'YYYY-MM-DD HH:mm:ss')}
        />
      </ListGroup>
      <View style={styles.card}>
        {profile === undefined ? (
          <Spinner text="正在加载.." color={colors.faintText} style={styles.waiting} />
        ) : (
          <EditedText
            label="请输入您的个性签名"
            stored={user?.remark}
            editable={!!user}
            multiline
            onChangeText={(remark) => (typed.current.remark = remark)}
            style={styles.remark}
          />
        )}
      </View>
      {user?.isTrue === '1' && (
        <RealNameCard user={user} onDelete={() => deleteRealNameHandel(_getUserInfo)} />
      )}
      <UIButton title="保存" onPress={save} containerStyle={styles.save} />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  nickname: { flex: 1, minWidth: 0, fontSize: s(14), textAlign: 'right' },
  pencil: { width: s(16), height: s(16) },
  card: { padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  waiting: { height: s(88), justifyContent: 'center' },
  remark: { minHeight: s(88), fontSize: s(15), textAlignVertical: 'top' },
  save: { alignSelf: 'center' },
});
