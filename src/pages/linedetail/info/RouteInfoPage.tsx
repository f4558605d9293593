import { useCallback, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { dataOr } from '@/api/endpoint';
import { getLineSiteInfoByLineId } from '@/api/lineData';
import type { LineDetail } from '@/api/lineRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { EmptyPage } from '@/components/EmptyPage';
import { MyHeader } from '@/components/MyHeader';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { LineEnds } from '@/transit/lines/LineEnds';
import { withTerminals } from '@/transit/records/withTerminals';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import type { KnownLine } from '../routes';

import { LineNoticeList } from './LineNoticeList';
import { LineOverview } from './LineOverview';

async function loadLine(known?: KnownLine): Promise<LineDetail | undefined> {
  if (!known) return undefined;
  const { lineUuid, lineNum, name } = known;
  const asked = lineUuid ? { lineUuid } : { lineId: lineNum || name || '1' };
  const line = await dataOr<LineDetail | undefined>(getLineSiteInfoByLineId(asked), undefined);
  return line && withTerminals(line);
}

/** What stays the same about a line, and its notices. */
export function RouteInfoPage({ route }: ScreenProps<{ lineDetail: KnownLine } | undefined>) {
  const known = route.params?.lineDetail;
  const load = useCallback(() => loadLine(known), [known]);
  const [line, reload] = useLoaded(load, undefined);
  const [tabActiveIndex, setTabActiveIndex] = useState(0);
  useEffect(reload, [reload]);

  if (!known) return <EmptyPage />;
  return (
    <View style={styles.page}>
      <Image source={imgs.routedetail.mapBg} style={styles.map} />
      <MyHeader />
      <View style={styles.line}>
        <Text style={styles.number} role="heading">
          {line && (known?.s2eNum ?? line.s2eNum)}路
        </Text>
        <LineEnds line={line} />
      </View>
      <Tabs titles={['概况', '公告']} selected={tabActiveIndex} onSelect={setTabActiveIndex} />
      <ScrollView contentContainerStyle={styles.content}>
        {line && tabActiveIndex === 0 && <LineOverview line={line} />}
        {line && tabActiveIndex === 1 && <LineNoticeList lineUuid={line.lineUuid} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  map: { position: 'absolute', width: '100%', height: s(210) },
  line: { minHeight: s(84), paddingHorizontal: s(16), paddingBottom: s(12) },
  number: { fontSize: s(32), fontWeight: 'bold', color: colors.primary },
  content: { flexGrow: 1, paddingTop: s(4), paddingBottom: s(24) },
});
