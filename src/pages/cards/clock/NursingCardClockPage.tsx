/*
 * Combines a map with a draggable panel of two tabs, and opens the sheet of covered areas over
 * both. The grip moves the panel through a ref, and the panel reports back through onRaise; that
 * state then picks the grip's icon and what its next press does. The map gets its drawing commands
 * after loading, and its own callbacks decide whether the panel is held.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { DragSheet, GRIP, type SheetHandle } from '@/components/dragSheet/DragSheet';
import { Icon } from '@/components/Icon';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { AmapWebView, type MapHandle } from '@/maps/AmapWebView';
import { s } from '@/utils/scaleSize';

import type { CardsRoutes } from '../routes';

import { ClockCardMap, type ClockMapCommand } from './ClockCardMap';
import { CoveredAreas } from './CoveredAreas';
import { panelPlaces } from './panelPlaces';
import { samples } from './samples';
import { StationsTab } from './StationsTab';
import { TripsTab } from './TripsTab';

/**
 * The order counts: the route's selTeb numbers these titles from 1, and the panel picks its
 * content by their index.
 */
const TITLES = ['打卡站点', '历史行程'];

/** Where a card has been, on a map and in figures. */
export function NursingCardClockPage({ route }: ScreenProps<CardsRoutes['NursingCardClockPage']>) {
  // A selTeb of 2 finds index 1, the trips. A value that matches neither title gives -1, and then
  // no tab's content is drawn until the rider picks one.
  const [tab, setTab] = useState(
    TITLES.findIndex((_, at) => sameCode(route.params?.selTeb, at + 1)),
  );
  const [isRaised, setRaised] = useState(false);
  const [isHeld, setHeld] = useState(false);
  // Handed over uncalled, so the map's page is built on the first render and the same source is
  // kept for later ones.
  const [source] = useState(ClockCardMap);
  const sheet = useRef<SheetHandle>(null);
  const map = useRef<MapHandle<ClockMapCommand>>(null);

  // The map page adds no station or district by itself and would stay bare without these two
  // messages.
  const draw = () => {
    map.current?.postMessage({ action: 'set_stations' });
    map.current?.postMessage({ action: 'set_districts' });
  };
  // Leaves isRaised alone: it changes when the panel calls onRaise, so the icon follows the panel
  // and not the press.
  const move = () => (isRaised ? sheet.current?.lower() : sheet.current?.raise());

  return (
    <>
      <MyHeader leftIconType="circle" style={styles.header} />
      <DragSheet
        ref={sheet}
        places={panelPlaces}
        isHeld={isHeld}
        isRaised={isRaised}
        onRaise={setRaised}
        grip={<Grip isRaised={isRaised} onPress={move} />}
        behind={
          <AmapWebView
            ref={map}
            source={source}
            onLoad={draw}
            closeScall={() => setHeld(true)}
            openScall={() => setHeld(false)}
          />
        }
      >
        <View style={styles.panel}>
          <Tabs titles={TITLES} selected={tab} onSelect={setTab} />
          {tab === 0 && <StationsTab />}
          {tab === 1 && <TripsTab />}
        </View>
      </DragSheet>
      <CoveredAreas />
    </>
  );
}

/**
 * The icon and its label name what a press will do, not the present state: a raised panel shows
 * `down`. The district's badge is out of the flow, 40 units above the grip's top edge.
 */
function Grip({ isRaised, onPress }: { isRaised: boolean; onPress: () => void }) {
  const { up, down, position_icon, triangle_icon } = imgs.nursingMode;
  return (
    <>
      <View style={styles.place}>
        <Mark source={position_icon} width={s(14)} />
        <Text style={styles.district}>{samples.district}</Text>
        <Mark source={triangle_icon} width={s(10)} />
      </View>
      <Icon
        source={isRaised ? down : up}
        label={isRaised ? '收起面板' : '展开面板'}
        onPress={onPress}
        width={s(36)}
        height={s(12)}
        style={styles.hint}
      />
    </>
  );
}

/**
 * The header is taken out of the flow, so it claims no height above the map. The panel's top
 * padding and the grip's least height both come from GRIP and change together.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  panel: { gap: s(10), padding: s(15), paddingTop: s(GRIP) },
  hint: { width: s(120), minHeight: s(GRIP), alignSelf: 'center' },
  place: {
    position: 'absolute',
    top: -s(40),
    right: s(15),
    height: s(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(10),
    borderRadius: s(15),
    backgroundColor: colors.surface,
  },
  district: { fontSize: s(13) },
});
