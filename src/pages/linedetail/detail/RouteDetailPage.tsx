/*
 * Lays out the screen of one bus line: a web map behind a draggable sheet, floating buttons, and
 * dialogs. What is known of the line lives in the session; the screen observes `session.line`,
 * renders from that state, and hands taps back through `lineActions` or the session's own methods.
 * The refs that come with the session are attached here to the two maps and the station strip,
 * which is how the session reaches them. Local state covers the view alone: sheet raised, map
 * held, dialog open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { DragSheet, type SheetHandle } from '@/components/dragSheet/DragSheet';
import { MapHeader } from '@/components/dragSheet/MapHeader';
import { outOfService } from '@/components/getLineState';
import { Unspoken } from '@/components/Unspoken';
import { AmapWebView } from '@/maps/AmapWebView';
import { useBadges } from '@/transit/badges/useBadges';
import { LineHeader } from '@/transit/lineView/LineHeader';
import { MetroTransfers } from '@/transit/lineView/MetroTransfers';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { BusMap } from '../maps/BusMap';
import type { LineRef } from '../routes';

import { ArrivalPanel } from './ArrivalPanel';
import { FloatingButtons } from './FloatingButtons';
import { lineActions, type LineDialog } from './lineActions';
import { MyTrip } from './MyTrip';
import { NewestNotice } from './NewestNotice';
import { TransferLines } from './TransferLines';
import { TripDialogs } from './TripDialogs';
import { useLineSession } from './useLineSession';

/** A screen that is open already may be asked for another line, or another station of it. */
export function RouteDetailPage({
  route: { params = {} },
}: ScreenProps<Partial<LineRef> | undefined>) {
  // A changed key makes React drop the old `LineScreen` with its session and state and mount a new
  // one; without it, the `useState` initialisers below would keep what they made for the first
  // line. Line "a" at station "b" gives "a,b". `lineNum` counts just where there is no `lineUuid`.
  return (
    <LineScreen
      key={[params.lineUuid ?? params.lineNum, params.cur_station_name].join()}
      lineRef={params}
    />
  );
}

/** One line in one direction: its stations, its vehicles, and when they come. */
function LineScreen({ lineRef }: { lineRef: Partial<LineRef> }) {
  const { session, lineMap, tripMap, strip } = useLineSession(lineRef);
  const line = useObserved(session.line);
  const { lineDetail, stationInfo, offStation } = line;
  const badgeOf = useBadges();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const [isRaised, setIsRaised] = useState(false);
  // Shared by both maps: the line's map sets and clears it through `closeScall` and `openScall`,
  // the trip's map through `onHoldMap`. The sheet gets it as `isHeld`.
  const [isMapHeld, setIsMapHeld] = useState(false);
  const [dialog, setDialog] = useState<LineDialog>();
  // `BusMap` is passed, not called: React runs it once as the initialiser, so the web view gets
  // the same page string at every render.
  const [mapPage] = useState(BusMap);

  // Built once, so the handlers must look up the line's state when tapped and not when made.
  const [actions] = useState(() => lineActions(session, setDialog));
  // Undefined until the line's details are there. The arrival panel's `isOutOfService` compares by
  // identity, so `badgeOf` has to hand out the very `outOfService` object, not a copy of it.
  const badge = lineDetail && badgeOf(lineDetail);

  return (
    <View style={styles.screen}>
      <MapHeader isRaised={isRaised} onShowMap={() => sheet.current?.lower()} />
      <DragSheet
        ref={sheet}
        isHeld={isMapHeld}
        isRaised={isRaised}
        onRaise={setIsRaised}
        behind={
          // By ear, a hundred signs would stand before the line. The strip tells the same.
          <Unspoken style={styles.map}>
            <AmapWebView
              ref={lineMap}
              source={mapPage}
              onLoad={session.maps.drawAgain}
              onMessage={session.maps.hear}
              closeScall={() => setIsMapHeld(true)}
              openScall={() => setIsMapHeld(false)}
            />
          </Unspoken>
        }
      >
        <LineHeader
          number={lineDetail?.s2eNum ?? lineRef.lineNum}
          line={lineDetail}
          badge={badge}
          isFavourite={!!line.favourite}
          onToggleFavourite={actions.onToggleFavourite}
          onReverse={actions.onReverse}
          onRemind={actions.onRemind}
          onOpenInfo={actions.onOpenInfo}
        />
        <NewestNotice text={line.lineMsg} />
        <ArrivalPanel
          ref={strip}
          session={session}
          isOutOfService={badge === outOfService}
          onOpenVehicles={actions.onOpenVehicles}
          onOpenTimetable={actions.onOpenInfo}
        />
        {stationInfo && <TransferLines station={stationInfo} badgeOf={badgeOf} />}
        <MetroTransfers metros={stationInfo?.mtroeList} />
        <MyTrip
          ref={tripMap}
          offStationName={offStation?.statName}
          onChooseStation={actions.onChooseStation}
          onLoadMap={session.maps.searchTrip}
          onHoldMap={setIsMapHeld}
        />
        <View style={{ height: bottom + s(120) }} />
      </DragSheet>
      <FloatingButtons isRaised={isRaised} onRefresh={session.refresh} />
      <TripDialogs
        open={dialog}
        line={line}
        lineKey={session.lineKey()}
        onChoose={session.chooseOffStation}
        onClose={() => setDialog(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  map: { flex: 1 },
});
