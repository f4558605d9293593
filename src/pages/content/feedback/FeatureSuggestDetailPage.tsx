import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { dataOr } from '@/api/endpoint';
import { getUserAdviceDetail, type FeedbackText } from '@/api/universal';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyPage } from '@/components/EmptyPage';
import { MyHeader } from '@/components/MyHeader';
import { withProgress } from '@/components/overlay/progress';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { looks } from '../looks';
import { pictureNames } from '../pictureNames';
import { Pictures } from '../Pictures';
import type { ContentRoutes } from '../routes';

import { PHOTO, sheet, SheetBody } from './SheetBody';

const TITLE = '我的反馈';

/** One feedback of the rider's, and the operator's reply. */
export function FeatureSuggestDetailPage({
  route,
}: ScreenProps<ContentRoutes['FeatureSuggestDetailPage']>) {
  const { id: adviceNo, filesUrl } = route.params?.item ?? {};
  const loadTexts = useCallback(
    async () =>
      adviceNo == null ? [] : withProgress('加载中', dataOr(getUserAdviceDetail({ adviceNo }), [])),
    [adviceNo],
  );
  const [texts, load] = useLoaded<(FeedbackText | null)[] | null>(loadTexts, null);
  useEffect(load, [load]);

  if (!route.params?.item) return <EmptyPage title={TITLE} />;
  const [feedback, reply] = texts ?? [];
  const names = pictureNames(filesUrl);
  return (
    <>
      <MyHeader title={TITLE} />
      <SheetBody>
        <Section title="我的反馈" time={feedback?.createTime} />
        <View style={sheet.box}>
          <Text style={styles.text}>{`反馈类型: ${feedback?.feedBackName ?? ''}`}</Text>
          <Text style={styles.text}>{`反馈意见: ${feedback?.content ?? ''}`}</Text>
        </View>
        {names.length > 0 && (
          <View style={sheet.photos}>
            <Pictures names={names} size={PHOTO} />
          </View>
        )}
        <Section title="系统回复" time={reply?.createTime} />
        <View style={sheet.box}>
          {!!reply?.content && <WebViewHtmlView content={reply.content} />}
          {!!texts && !reply?.content && <Text style={styles.text}>暂无回复</Text>}
        </View>
      </SheetBody>
    </>
  );
}

const Section = ({ title, time }: { title: string; time?: string | null }) => (
  <View style={styles.section}>
    <Text style={looks.headline} role="heading">
      {title}
    </Text>
    <Text style={looks.small}>{formatTime(time, 'YYYY-MM-DD')}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: s(4),
  },
  text: { fontSize: s(14), lineHeight: s(22) },
});
