/*
 * Collects who the rider is and hands it to the next page as route parameters. The stored user
 * info and the card number load separately, and what the rider types is kept apart from both.
 * Loaded and typed parts are merged when the rider goes on, and a complaint about the result keeps
 * the page open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { getYktCard } from '@/api/tickets';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { ListPage } from '@/components/ListPage';
import { useExtra } from '@/components/loaded/useExtra';
import { Mark } from '@/components/Mark';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import type { CardsRoutes } from '../../routes';
import {
  applicantOf,
  complaintAbout,
  verifiedIdentity,
  type ApplicantIdentity,
} from '../Applicant';
import { IdentityRows } from '../IdentityRows';
import { LargeButton } from '../LargeButton';
import { large } from '../largeType';

const readIdentity = () => withProgress('加载中...', store.get('userInfo').then(verifiedIdentity));

/** The steps go on without it. */
const loadCardNumber = async () => (await successOf(getYktCard()))?.data?.oldManYktNo;

/** Who applies, or comes for the yearly inspection. */
export function ElderlyCardConfirmPage({
  route,
}: ScreenProps<CardsRoutes['ElderlyCardConfirmPage']>) {
  const [known] = useExtra(readIdentity, {});
  const [oldManYktNo] = useExtra(loadCardNumber, '');
  const [typed, setTyped] = useState<Partial<ApplicantIdentity>>({});
  // The route's type comes after known in the spread, so it wins over one in the stored identity.
  // This is worked out on each render, so values that arrive late are taken in.
  const given = applicantOf({ ...known, type: route.params?.type, oldManYktNo });

  const goOn = () => {
    // Typed values win: with a name in both, the typed one is sent on.
    const params = { ...given, ...typed };
    const complaint = complaintAbout(params);
    // After a complaint the rider can correct the fields and press again. Otherwise replace takes
    // this page off the stack, so going back from the next one skips it.
    if (complaint) toastUtil.message(complaint);
    else routerHelper.replace({ name: 'ElderlyCardPage', params });
  };

  return (
    <ListPage title="信息实名" footer={<LargeButton title="下一步" onPress={goOn} />}>
      <View style={large.card}>
        <IdentityRows given={given} typed={typed} onType={setTyped} />
      </View>
      <Mark source={imgs.elderly.elderly_head} width={s(275)} style={styles.head} />
      <Text style={large.centred}>您即将进行人脸识别验证</Text>
    </ListPage>
  );
}

const styles = StyleSheet.create({ head: { alignSelf: 'center' } });
