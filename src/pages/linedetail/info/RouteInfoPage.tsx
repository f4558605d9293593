/*
 * Shows the page about a line, with a tab for the overview and one for the notices. The route
 * brings what is known already; `loadLine` fetches the full record from it. The heading draws on
 * both, so it can name the line before the answer is there, while the tabs' contents wait for the
 * loaded record.
 */
import { useCallback, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { dataOf } from '@/api/answers';
import { getLineSiteInfoByLineId } from '@/api/lineData';
import type { LineDetail } from '@/api/lineRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { EmptyPage } from '@/components/EmptyPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { LineEnds } from '@/transit/lines/LineEnds';
import { lineName } from '@/transit/lines/lineName';
import { withTerminals } from '@/transit/records/withTerminals';
import { s } from '@/utils/scaleSize';

import type { KnownLine } from '../routes';

import { LineNoticeList } from './LineNoticeList';
import { LineOverview } from './LineOverview';

async function loadLine(known: KnownLine): Promise<LineDetail | undefined> {
  const { lineUuid, lineNum, name, upDownType } = known;
  // A `lineUuid` is enough by itself. Without one, the number, the name and at last '1' are tried,
  // and the direction goes along. `||` passes over empty strings too: an empty `lineNum` with the
  // name "12" asks for `lineId` "12".
  const asked = lineUuid ? { lineUuid } : { lineId: lineNum || name || '1', upDownType };
  const line = await dataOf(getLineSiteInfoByLineId(asked));
  // `withTerminals` needs a record, so a missing one is passed on as undefined.
  return line ? withTerminals(line) : undefined;
}

/** What stays the same about a line, and its notices. */
export function RouteInfoPage({ route }: ScreenProps<{ lineDetail: KnownLine } | undefined>) {
  const known = route.params?.lineDetail;
  // `LineInfo` is a component of its own so that its hooks, and with them the request, run just
  // when there is a line to ask for.
  return known ? <LineInfo known={known} /> : <EmptyPage />;
}

function LineInfo({ known }: { known: KnownLine }) {
  // Tied to the identity of `known`: an equal but new object would make a new loader.
  const line = useLoad(useCallback(() => loadLine(known), [known]));
  const [tabActiveIndex, setTabActiveIndex] = useState(0);
  // Undefined while loading and after a failure. The heading then falls back to what the route
  // brought: with no `s2eNum` but `lineNum` "12" it shows the latter, until a loaded `s2eNum`
  // takes its place.
  const shown = line.now.state === 'there' ? line.now.value : undefined;
  return (
    <View style={styles.page}>
      <Image source={imgs.routedetail.mapBg} style={styles.map} />
      <MyHeader />
      <View style={styles.line}>
        <Text style={styles.number} role="heading">
          {lineName(known.s2eNum ?? shown?.s2eNum ?? known.lineNum)}
        </Text>
        <LineEnds line={shown} />
      </View>
      <Tabs titles={['概况', '公告']} selected={tabActiveIndex} onSelect={setTabActiveIndex} />
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded of={line} small>
          {(loaded) =>
            tabActiveIndex === 0 ? (
              <LineOverview line={loaded} />
            ) : (
              <LineNoticeList lineUuid={loaded.lineUuid} />
            )
          }
        </Loaded>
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
