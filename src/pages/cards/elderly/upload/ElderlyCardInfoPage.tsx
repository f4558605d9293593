/*
 * Shows identity and photo once more, sends them with the video, and opens a dialog with the
 * verdict. What came by the route and what the rider corrects are kept apart and merged on each
 * render, so both sending and retaking use the corrected values. The two captured files belong to
 * this page: they are needed until the sending is done, and are deleted when the page goes or gets
 * other files.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { deleteCapture } from '@/platform/captures';
import { s } from '@/utils/scaleSize';

import type { CardsRoutes } from '../../routes';
import { applicantOf, type ApplicantIdentity } from '../Applicant';
import { FacePhoto } from '../FacePhoto';
import { IdentityRows } from '../IdentityRows';
import { LargeButton } from '../LargeButton';
import { large } from '../largeType';

import { sendApplication, type ApplicationVerdict } from './sendApplication';
import { VerdictModal } from './VerdictModal';

const LEAVE_MS = 1500;

/** The last look at what will be sent. Whatever the server says of it, the steps end here. */
export function ElderlyCardInfoPage({ route }: ScreenProps<CardsRoutes['ElderlyCardInfoPage']>) {
  const { mp4Url = '', photoUrl = '' } = route.params ?? {};
  const given = applicantOf(route.params);
  const [typed, setTyped] = useState<Partial<ApplicantIdentity>>({});
  const [verdict, setVerdict] = useState<ApplicationVerdict>();
  const screen = useScreenLife();
  // Typed fields override the given ones; a field left alone keeps its given value.
  const applicant = { ...given, ...typed };

  // The server has them, or the rider has given up or takes new ones.
  useEffect(() => () => [mp4Url, photoUrl].forEach(deleteCapture), [mp4Url, photoUrl]);

  // The files have to exist until this resolves, so nothing here may unmount the page or change
  // their paths earlier. Any verdict opens the dialog, whatever it says.
  const submit = async () => setVerdict(await sendApplication({ ...applicant, mp4Url, photoUrl }));
  // Clearing the verdict first takes the dialog away; the page then goes back after 1.5 seconds
  // under a progress sign, and its unmount deletes the files.
  const finish = () => {
    setVerdict(undefined);
    void screen.withProgress('', screen.goBackAfter(LEAVE_MS));
  };

  return (
    <ListPage title="信息校验" footer={<LargeButton title="提交" onPress={submit} />}>
      <View style={large.card}>
        <IdentityRows given={given} typed={typed} onType={setTyped} />
        <View accessible style={large.row}>
          <Text style={large.text}>人脸录入</Text>
          <Text style={[large.value, styles.state]}>{photoUrl ? '已录入' : '未录入'}</Text>
        </View>
      </View>
      <View style={styles.face}>
        <FacePhoto uri={photoUrl} side={s(275)} />
        <Button
          role="link"
          label="重新拍照"
          onPress={() => routerHelper.replace({ name: 'ElderlyCardPage', params: applicant })}
          style={large.link}
          textStyle={large.linkText}
        />
      </View>
      {verdict && <VerdictModal verdict={verdict} onClose={finish} />}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  state: { color: colors.primary },
  face: { alignItems: 'center' },
});
