/*
 * Shows one bus line to riders who listen: its ends, notice, stations and transfers, with refresh
 * and ride code floating above. The page keys its content by the params, so another line gets a
 * fresh component and a fresh `VoiceLineSession`. The session holds the data; the screen redraws
 * from `session.line` and sends presses back to the session. Going back by the header or by the
 * back key has the session remember the direction first.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { Announcement } from '@/components/Announcement';
import { discount } from '@/components/getLineState';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { onBackKey } from '@/platform/backKey';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { card } from '@/transit/lineView/card';
import { lineControls } from '@/transit/lineView/lineControls';
import { LineHeader } from '@/transit/lineView/LineHeader';
import { MetroTransfers } from '@/transit/lineView/MetroTransfers';
import { FloatingRefresh } from '@/transit/lineView/FloatingRefresh';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { CancelReminder } from './CancelReminder';
import { stationRows } from './stationRows';
import { TransferCards } from './TransferCards';
import { VoiceLineSession, type VoiceLineRef } from './VoiceLineSession';
import { VoiceStationRow } from './VoiceStationRow';

/** A screen that is open already may be asked for another line. */
export const BindPersonRouteDetailPage = ({
  route: { params = {} },
}: ScreenProps<VoiceLineRef | undefined>) => (
  <LineForTheEar key={JSON.stringify(params)} lineRef={params} />
);

/**
 * Since the key is the params as JSON, `lineRef` keeps its content for the whole life of this
 * component. That is why the session can be built from it once and never has to follow a change.
 */
function LineForTheEar({ lineRef }: { lineRef: VoiceLineRef }) {
  const session = useVoiceLine(lineRef);
  const line = useObserved(session.line);
  const { lineDetail, lineMsg, stationInfo, hasTurned } = line;
  // Built on the first render only and bound to that session, so the buttons stay right only as
  // long as `session` is the same object.
  const [controls] = useState(() => lineControls(session));
  const hasDiscount = useDiscounts();
  const { bottom } = useSafeAreaInsets();

  // The header's button does not come through the back key handler below, so it has to save the
  // direction itself, before the screen goes.
  const goBack = () => {
    session.rememberDirection();
    routerHelper.goBack();
  };
  // Used for the spoken ends and for the announcement after a turn. Without `lineDetail` the name
  // would read as undefined, so `spokenEnds` waits for the detail, and the announcement stays
  // empty until `hasTurned`.
  const end = `终点站${lineDetail?.endName}`;

  // The loading view needs both detail and failure to be absent, while a failure is shown even
  // beside stations that are already there. `init` and `refresh` are handed over detached from the
  // session, so they have to work without a `this` from the caller. The bottom padding lets the
  // last card scroll clear of the floating buttons.
  return (
    <View style={styles.page}>
      <MyHeader title="线路详情" leftIconType="circle" onPressBack={goBack} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + s(130) }}>
        <LineHeader
          {...controls}
          number={lineDetail?.s2eNum ?? lineRef.lineNum}
          line={lineDetail}
          spokenEnds={lineDetail && `起始站${lineDetail.startName}，${end}`}
          badge={lineDetail && hasDiscount(lineDetail.s2eNum) ? discount : null}
          isFavourite={!!line.favourite}
        />
        {!!lineMsg && (
          <View style={card}>
            <Text style={styles.notice}>{`线路公告:${lineMsg}`}</Text>
          </View>
        )}
        <CancelReminder />
        {lineDetail && (
          <View style={card}>
            <Text style={styles.label} role="heading">
              以下为站点信息
            </Text>
            <View role="list">
              {stationRows(line).map((row, index) => (
                <VoiceStationRow key={index} {...row} />
              ))}
            </View>
          </View>
        )}
        {!lineDetail && !line.hasFailed && <LoadingView />}
        {line.hasFailed && <LoadFailure small onReload={session.init} />}
        <TransferCards lines={stationInfo?.lineList ?? []} hasDiscount={hasDiscount} />
        <MetroTransfers metros={stationInfo?.mtroeList ?? []} />
      </ScrollView>
      <View style={[styles.floating, { bottom: bottom + s(16) }]}>
        <FloatingRefresh onPress={session.refresh} />
        <RideCodeButton />
      </View>
      <Announcement text={hasTurned ? end : ''} />
    </View>
  );
}

/** The line on view, for as long as its screen is there. */
function useVoiceLine(ref: VoiceLineRef): VoiceLineSession {
  const session = useCloseable(() => new VoiceLineSession(ref));
  // `void` keeps the promise from being returned: React takes what an effect returns for its
  // cleanup.
  useEffect(() => void session.init(), [session]);

  // Listens only while the screen has focus, so a back press on a screen above does not save this
  // line's direction. Without `useCallback` the handler would be removed and added again on every
  // render.
  useFocusEffect(
    useCallback(() => {
      const backKey = onBackKey(() => {
        session.rememberDirection();
        // The key takes its ordinary course.
        return false;
      });
      return () => backKey.remove();
    }, [session]),
  );
  return session;
}

/**
 * `box-none` lets touches between the floating buttons through to the list beneath, while the
 * buttons still take their own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  notice: { fontSize: s(15), lineHeight: s(24) },
  label: { marginBottom: s(14), fontSize: s(16), fontWeight: 'bold' },
  floating: {
    position: 'absolute',
    right: s(12),
    alignItems: 'flex-end',
    gap: s(10),
    pointerEvents: 'box-none',
  },
});
