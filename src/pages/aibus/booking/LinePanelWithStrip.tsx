/*
 * Draws a panel with a bus picture, the line's name, its two ends, working time and next
 * departure, followed by the caller's children. One DraggedPanel holds the height and the open
 * state; dragging the bus or the head, or pressing the grip, acts on it, and useObserved brings
 * the change into the render. The strip of stops takes that animated height. The line comes from
 * the caller, and its basic data may still be missing.
 */
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { stopCount } from '../lines/lineRecords';
import type { MappedLineState } from '../lines/MappedLine';
import { NextDepartureChip } from '../lines/NextDepartureChip';
import { StopStrip } from '../lines/StopStrip';
import { DraggedPanel } from '../shared/DraggedPanel';
import { EndRows } from '../shared/EndRows';
import { look } from '../shared/look';
import { placeholders } from '../shared/placeholders';

const SLOP = 5;

const stripPanel = () =>
  new DraggedPanel({
    low: 0,
    high: s(230),
    halfway: 'high',
    // The larger axis decides: (3, -6) gives 6 and is claimed, (5, 2) gives 5 and is not, so a
    // slightly unsteady press is left to the button.
    claims: ({ dx, dy }) => Math.max(Math.abs(dx), Math.abs(dy)) > SLOP,
  });

/** The line over the booking's fields. Dragged upwards, it opens the strip of its stops. */
export function LinePanelWithStrip({
  line,
  children,
}: {
  line: MappedLineState;
  children: ReactNode;
}) {
  // The function itself is passed and React keeps its first result; a new panel on each render
  // would lose the open state.
  const [panel] = useState(stripPanel);
  // isMoving keeps the strip mounted while it closes. Once it is closed and at rest, its stops are
  // not rendered at all.
  const { isOpen, isMoving } = useObserved(panel);
  const { s2eNum, s2eName, workTime, lineMeter } = line.lineBasic ?? {};
  // "A-B" gives A and B; without a name both ends stay undefined.
  const [start, end] = s2eName?.split('-') ?? [];
  const downStops = stopCount(line.downPoint);
  return (
    <View style={[look.panel, styles.panel]}>
      <View {...panel.handlers} style={styles.bus}>
        <View pointerEvents="none">
          <Mark source={imgs.aiBus.busIcon} width={s(147)} height={s(131)} />
        </View>
      </View>
      <View {...panel.handlers} style={styles.head}>
        <Button label={isOpen ? '收起' : '展开'} onPress={panel.toggle} style={look.grip}>
          <View style={styles.bar} />
        </Button>
        <View style={styles.names}>
          <Text style={look.name}>{s2eNum || placeholders.line}</Text>
          <EndRows start={start} end={end} />
        </View>
        {!!line.lineBasic && (
          <Text style={look.detail}>{`${workTime ?? ''}   |   全程${lineMeter ?? ''}公里 `}</Text>
        )}
        <NextDepartureChip time={line.nearestTime} icon={imgs.aiBus.sound} />
      </View>
      <Animated.View style={[styles.strip, { height: panel.height }]}>
        {(isOpen || isMoving) && (
          <StopStrip
            stops={line.statList}
            nearest={line.nearestSite}
            vehicles={downStops > 0 ? { up: line.up, down: line.down, downStops } : undefined}
            lift={s(20)}
          />
        )}
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: s(360), justifyContent: 'space-between' },
  bus: { position: 'absolute', top: -s(45), right: 0, zIndex: 1 },
  head: { gap: s(8), paddingHorizontal: s(15), paddingBottom: s(4), userSelect: 'none' },
  bar: { width: s(40), height: s(4), borderRadius: s(2), backgroundColor: '#CCCCCC' },
  names: { gap: s(8), marginTop: -s(10), marginRight: s(70) },
  strip: { overflow: 'hidden' },
});
