/*
 * Puts a map behind a sheet that can be dragged, with the ride button in a bar below. The state of
 * the line lives in a SpecialLine: the page redraws from line.view and hands taps and the loaded
 * map back to it. The page itself keeps only how the sheet and the map stand to each other, that
 * is, whether the sheet is raised and whether the map holds it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { DragSheet, type SheetHandle } from '@/components/dragSheet/DragSheet';
import { MapHeader } from '@/components/dragSheet/MapHeader';
import { Icon } from '@/components/Icon';
import { RemoteImage } from '@/components/RemoteImage';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { Unspoken } from '@/components/Unspoken';
import { AiBusMapV2, type AiBusMapCommand } from '@/maps/AiBusMapV2';
import { AmapWebView, type MapHandle } from '@/maps/AmapWebView';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import type { CouponsRoutes } from '../routes';

import { FareCard, TimesCard } from './detailCards';
import { couponButtons } from './specialLineDetail';
import { SectionTitle } from './lineParts';
import { SpecialLine } from './SpecialLine';

/** One direction of a special line on its map, with the way to a free ride. */
export function SpecialLineDetailPage({
  route,
}: ScreenProps<CouponsRoutes['SpecialLineDetailPage']>) {
  const screen = useScreenLife();
  // Made from the first route.params and then kept, so a redraw doesn't undo a switch of
  // direction; later params are not read.
  const [line] = useState(() => new SpecialLine(screen, route.params));
  const { detail, couponFreeState } = useObserved(line.view);
  // State 1 gives mayTake without mayRide; states 0 and 2 give the reverse, and -1 gives neither.
  const { takeText, mayTake, rideText, mayRide } = couponButtons(couponFreeState);
  // Kept in state so that a redraw hands the web view the same source.
  const [mapPage] = useState(() => AiBusMapV2({ showLabel: true }));
  // Read anew for each command, so one that comes when the map is gone finds null and is dropped.
  const map = useRef<MapHandle<AiBusMapCommand>>(null);
  const sheet = useRef<SheetHandle>(null);
  const [isRaised, setIsRaised] = useState(false);
  // Set by closeScall and cleared by openScall of the map, then passed to the sheet as isHeld.
  const [isMapHeld, setIsMapHeld] = useState(false);
  // React takes what an effect returns for its clean-up function; void keeps the promise of load()
  // from being returned.
  useEffect(() => void line.load(), [line]);

  const behind = (
    <>
      <Unspoken style={styles.fill}>
        <AmapWebView
          ref={map}
          source={mapPage}
          onLoad={() => void line.mapLoaded((command) => map.current?.postMessage(command))}
          closeScall={() => setIsMapHeld(true)}
          openScall={() => setIsMapHeld(false)}
        />
      </Unspoken>
      <Icon
        source={{ uri: imgs.specialLine.switch }}
        label="切换方向"
        onPress={line.switchDirection}
        width={s(44)}
        style={styles.switch}
      />
    </>
  );

  // The coupon button gets no handler unless mayTake. The ride button keeps its handler even when
  // grey, because ride() then tells the rider what is lacking and loads again if the state is
  // unknown.
  return (
    <View style={styles.fill}>
      <MapHeader isRaised={isRaised} onShowMap={() => sheet.current?.lower()} />
      <DragSheet
        ref={sheet}
        behind={behind}
        isHeld={isMapHeld}
        isRaised={isRaised}
        onRaise={setIsRaised}
      >
        <View style={styles.content}>
          <FareCard
            detail={detail}
            takeText={takeText}
            onTake={mayTake ? line.takeCoupon : undefined}
          />
          <TimesCard detail={detail} />
          <SectionTitle text="活动介绍" />
          <RemoteImage source={imgs.specialLine.Introduction} style={styles.introduction} />
        </View>
      </DragSheet>
      <View style={styles.bar}>
        <UIButton
          title={rideText}
          onPress={line.ride}
          containerStyle={[styles.ride, !mayRide && styles.notYet]}
        />
      </View>
    </View>
  );
}

/**
 * The introduction's height follows its width at 2801 to 750: a width of 345 gives about 1288.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  switch: { position: 'absolute', right: s(12), bottom: s(28) },
  content: { gap: s(10), padding: s(15), paddingTop: s(16) },
  introduction: { width: s(345), height: (s(345) * 2801) / 750, borderRadius: s(10) },
  bar: {
    alignItems: 'center',
    paddingTop: s(8),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    paddingBottom: s(myConfig.IS_IOS ? 30 : 16),
    backgroundColor: colors.surface,
  },
  ride: { width: s(200) },
  notYet: { backgroundColor: colors.faintText },
});
