/*
 * Lets a rider look at a line on the map, turn it round and go on to book it. The hook makes the
 * session, shows the line of the params in it and gives back its observed state, from which both
 * map and panel are drawn. Booking takes two steps: the panel's button fetches the instructions,
 * and closing their sheet opens the form.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useMayReload } from '@/app/useReload';
import { useReturn } from '@/app/useReturn';
import { useScreenLife } from '@/app/useScreenLife';
import { useExtra } from '@/components/loaded/useExtra';
import { s } from '@/utils/scaleSize';

import { InstructionsSheet } from '../lines/InstructionsSheet';
import { loadOneWayLines } from '../lines/lineCalls';
import { LineMap } from '../lines/LineMap';
import { canTurn, isOperating, operateOf, type ChosenLine } from '../lines/lineRecords';
import { mapTexts } from '../lines/lineTexts';
import { useMappedLine } from '../lines/useMappedLine';
import { look } from '../shared/look';

import { CORNER, LinePanel } from './LinePanel';
import { ReservationMap } from './ReservationMap';

/** The line of the params: at first, and whenever the rider comes back, perhaps with another one. */
function useChosenLine(params?: ChosenLine) {
  // Only the first params go into the new session. Later ones reach it through show.
  const [session, line] = useMappedLine(
    () => new ReservationMap(operateOf(params?.operate, params?.lineInfo)),
  );
  // The params last shown, kept across renders. They are compared by identity, so a new object
  // counts as another line even with equal contents.
  const shown = useRef(params);
  const mayReload = useMayReload();
  useEffect(() => void session.show(shown.current), [session]);
  useReturn(() => {
    const isAnother = params !== shown.current;
    shown.current = params;
    // Another line is shown at once. The same one is shown afresh only if mayReload agrees.
    if (isAnother) void session.show(params);
    else void mayReload().then((may) => may && void session.show(params));
  });
  return [session, line] as const;
}

export function AiBusReservationPage({ route }: ScreenProps<ChosenLine | undefined>) {
  const [session, line] = useChosenLine(route.params);
  const [oneWayLines] = useExtra(loadOneWayLines, []);
  const [instructions, setInstructions] = useState<string>();
  const screen = useScreenLife();

  const { selLine, lineBasic, planData, statList } = line;
  const texts = mapTexts(selLine, lineBasic, isOperating(line));
  // Nobody has said that it is only planned.
  if (line.hasFailed && !selLine) texts.hours = '';

  const book = async () => {
    // Undefined keeps the sheet shut, since the instructions can't be had. Instructions without
    // content come as an empty string and still open it.
    const html = await session.getInstructions();
    screen.leave(() => setInstructions(html));
  };
  const openForm = () => {
    // The sheet is taken away first, so it doesn't lie over the map when the rider comes back from
    // the form.
    setInstructions(undefined);
    const names = { routeName: texts.name, startStation: texts.start, endStation: texts.end };
    const params = { selLine, lineBasic, planData, statList, ...names };
    routerHelper.navigateForAPI({ name: 'ReservationInfoPage', params });
  };

  return (
    <View style={look.fill}>
      <LineMap
        session={session}
        operate={line.operate}
        enableZoomControl
        hasSwitcher
        buttonsAt={CORNER + s(56)}
      />
      <LinePanel
        texts={texts}
        operates={isOperating(line)}
        nearestTime={line.nearestTime}
        onTurn={canTurn(selLine, lineBasic, oneWayLines) ? session.turnRound : undefined}
        onBook={book}
        isReading={instructions !== undefined}
      />
      {instructions !== undefined && <InstructionsSheet html={instructions} onClose={openForm} />}
    </View>
  );
}
