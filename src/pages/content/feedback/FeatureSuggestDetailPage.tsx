/*
 * Shows one feedback record that arrives as a route parameter. Its pictures are taken from that
 * record, while the texts are fetched by its id as a list, whose first entry is read as the
 * feedback and whose second is read as the reply. The list passes through `useLoad` and `Loaded`
 * to the render function, where a missing reply gives way to a fixed text.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { dataOf } from '@/api/answers';
import { getUserAdviceDetail } from '@/api/universal';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { EmptyPage } from '@/components/EmptyPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';
import { pictureNames, Pictures } from '../Pictures';
import type { ContentRoutes } from '../routes';

import { PHOTO, sheet, SheetBody } from './SheetBody';

const TITLE = '我的反馈';

/** One feedback of the rider's, and the operator's reply. */
export function FeatureSuggestDetailPage({
  route,
}: ScreenProps<ContentRoutes['FeatureSuggestDetailPage']>) {
  const { id: adviceNo, filesUrl } = route.params?.item ?? {};
  // The id is the only dependency, so `useLoad` gets the same function on each render until
  // another record is shown. Without an id no request is sent and the list is empty. Empty data
  // becomes an empty list too, so that `feedback` and `reply` are undefined below and the optional
  // chaining covers both.
  const load = useCallback(
    async () => (adviceNo == null ? [] : ((await dataOf(getUserAdviceDetail({ adviceNo }))) ?? [])),
    [adviceNo],
  );
  const texts = useLoad(load);

  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!route.params?.item) return <EmptyPage title={TITLE} />;
  // "a.jpg,b.jpg" gives two names. Null or an empty string gives none, and the block of photos is
  // then left out.
  const names = pictureNames(filesUrl);
  return (
    <>
      <MyHeader title={TITLE} />
      <Loaded of={texts} none={null}>
        {([feedback, reply]) => (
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
              {reply?.content ? (
                <WebViewHtmlView content={reply.content} />
              ) : (
                <Text style={styles.text}>暂无回复</Text>
              )}
            </View>
          </SheetBody>
        )}
      </Loaded>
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
