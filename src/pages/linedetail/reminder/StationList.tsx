/*
 * Draws a line's stations as rows joined by a vertical track, and scrolls to where the rider
 * waits. The stations and the two chosen places become one role per row, and the role decides the
 * text, its colour, the mark and whether the row can be pressed. The list keeps no choice itself:
 * a press goes to the parent, whose new alighting station changes the roles on the next render.
 */
import { type ReactNode, useRef } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { StationInfo } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { canAlight, placeOf, type StationRole, stationRoles } from './stationRoles';

interface Props {
  stations: StationInfo[];
  /** Where the rider waits. */
  boarding?: StationInfo;
  alighting?: StationInfo;
  onPick: (station: StationInfo) => void;
  /** Stands at the end of a row. */
  renderEnd?: (role: StationRole) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The line's stations from top to bottom, to choose where to get off. */
export function StationList({ stations, boarding, alighting, ...props }: Props) {
  const view = useRef<ScrollView>(null);
  const roles = stationRoles(stations, boarding, alighting);
  // This is -1 when the rider waits at none of the stations; every index is then at least from,
  // and the whole track is coloured as ahead.
  const from = placeOf(stations, boarding);
  // One row stays visible above the rider's station: for index 3 the offset is two rows. It runs
  // on layout, when the view has a size to scroll in, and reckons with rows at their minimum
  // height.
  const showBoarding = () =>
    view.current?.scrollTo({ y: (from - 1) * ROW_HEIGHT, animated: false });
  return (
    <ScrollView
      ref={view}
      style={props.style}
      contentContainerStyle={styles.list}
      onLayout={showBoarding}
    >
      {stations.map((station, index) => {
        // The roles are made from the same array, one for each station, so the index always finds
        // one.
        const role = roles[index]!;
        return (
          <StationRow
            key={index}
            number={index + 1}
            name={station.statName}
            role={role}
            isAhead={index >= from}
            onPress={canAlight(role) ? () => props.onPick(station) : undefined}
          >
            {props.renderEnd?.(role)}
          </StationRow>
        );
      })}
    </ScrollView>
  );
}

interface RowProps {
  /** Place on the line, from 1. */
  number: number;
  name?: string | null;
  role: StationRole;
  /** The rider goes on from here. */
  isAhead: boolean;
  /** Without it the station can't be chosen. */
  onPress?: () => void;
  children?: ReactNode;
}

/**
 * The scroll offset, the track and the marks are all reckoned from this height, so they have to
 * change together.
 */
const ROW_HEIGHT = s(52);

const roleNames: Partial<Record<StationRole, string>> = {
  boarding: '候车站',
  alighting: '下车站',
  last: '终点站',
};

function StationRow({ number, name, role, isAhead, onPress, children }: RowProps) {
  // Stations without a role name or a name of their own just lose that part: "2 候车站 南街", but "3
  // 西站". The number starts at 1, so the filter never drops it as zero.
  const text = [number, roleNames[role], name].filter(Boolean).join(' ');
  const look = { style: styles.station, textStyle: textStyles[role] };
  // The track comes before the mark so that the mark covers it. The last row has none, as no
  // station follows.
  return (
    <View style={styles.row}>
      {role !== 'last' && <View style={[styles.track, isAhead && styles.trackAhead]} />}
      {onPress ? (
        <Button label={text} onPress={onPress} {...look} />
      ) : (
        <View style={look.style}>
          <Text style={look.textStyle}>{text}</Text>
        </View>
      )}
      <Mark role={role} />
      {children}
    </View>
  );
}

function Mark({ role }: Pick<RowProps, 'role'>) {
  // The ends have roles of their own, so a rider waiting at the first station sees "始" there and
  // not the icon.
  const isChosen = role === 'boarding' || role === 'alighting';
  if (role === 'first' || role === 'last') {
    return (
      <Text style={[styles.mark, styles.end, role === 'first' && styles.start]} aria-hidden>
        {role === 'first' ? '始' : '终'}
      </Text>
    );
  }
  return (
    <View style={[styles.mark, styles.ring, role === 'behind' && styles.ringBehind]}>
      {isChosen && <Image source={imgs.routedetail.zhandian} style={styles.icon} />}
    </View>
  );
}

/**
 * Besides the mark's size this sets the indent of the names and the middle of the track: (22 - 4)
 * / 2 puts the track 9 from the left.
 */
const MARK = s(22);

const fontSize = s(15);

/**
 * The track runs from half a row below its row's top to half a row past its bottom, which is the
 * middle of the next mark. Being tied to the bottom, it still reaches there when an opened picker
 * makes the row taller.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: s(16), paddingBottom: s(12) },
  row: { minHeight: ROW_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  station: { flex: 1, minHeight: ROW_HEIGHT, justifyContent: 'center', paddingLeft: MARK + s(12) },
  track: {
    position: 'absolute',
    top: ROW_HEIGHT / 2,
    bottom: -ROW_HEIGHT / 2,
    left: (MARK - s(4)) / 2,
    width: s(4),
    backgroundColor: '#d0d0d0',
  },
  trackAhead: { backgroundColor: colors.primary },
  mark: {
    position: 'absolute',
    top: (ROW_HEIGHT - MARK) / 2,
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  end: {
    fontSize: s(12),
    lineHeight: MARK,
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.primary,
  },
  start: { backgroundColor: colors.blue },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: s(2),
    borderColor: colors.primary,
    backgroundColor: colors.surface,
  },
  ringBehind: { borderColor: '#d0d0d0' },
  icon: { width: s(14), height: s(14) },
});

/**
 * The keys are the station roles, since a row looks its text style up by role.
 */
const textStyles = StyleSheet.create({
  first: { fontSize, color: colors.faintText },
  behind: { fontSize, color: colors.faintText },
  boarding: { fontSize, color: colors.primary },
  alighting: { fontSize, color: colors.primary },
  ahead: { fontSize, color: '#000000' },
  last: { fontSize, color: '#000000' },
});
