/*
 * Lets a rider book a seat on one line: map, departure, passengers and confirmation on a single
 * screen. The line from the route is opened in a session, which feeds both map and panel. The
 * departure is local state, while the passengers come from a shared choice made on another page.
 * Submitting joins the three into one booking, and the line's instructions lie over it all until
 * closed.
 */
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { answerOf } from '@/api/answers';
import type { DriverlessLine } from '@/api/driverlessRecords';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useRichText } from '@/app/richText/useRichText';
import { useScreenFocus } from '@/app/useScreenFocus';
import { useScreenLife } from '@/app/useScreenLife';
import { FontIncrement } from '@/components/FontIncrement';
import { s } from '@/utils/scaleSize';

import { InstructionsSheet } from '../lines/InstructionsSheet';
import { LineMap } from '../lines/LineMap';
import { useMappedLine } from '../lines/useMappedLine';
import { useChosenPassengers } from '../passengers/chosenPassengers';
import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';
import { readName } from '../shared/person';

import { book, showReservations } from './book';
import { BookingField, DepartureField, type Departure } from './Fields';
import { LinePanelWithStrip } from './LinePanelWithStrip';
import { SingleLine } from './SingleLine';

/** The whole booking of one line on one screen. */
export function AiBusConfirmPage({ route }: ScreenProps<{ selLine?: DriverlessLine } | undefined>) {
  const selLine = route.params?.selLine;
  const [session, line] = useMappedLine(() => new SingleLine());
  // `void` keeps the effect from returning what `open` gives, which React would take for a cleanup
  // function.
  useEffect(() => void (selLine && session.open(selLine)), [session, selLine]);
  const { passengers } = useChosenPassengers();
  const [departure, setDeparture] = useState<Departure>();
  const screen = useScreenLife();
  const instructions = useInstructions(selLine);
  // The panel grows with the rider's letters, over the map's buttons.
  const map = { marginBottom: s(340) + s(7) * useContext(FontIncrement) };

  // Only the departure's label travels along. The passengers come back through
  // `useChosenPassengers`, not through the route.
  const choosePassengers = () =>
    routerHelper.navigate({ name: 'SelectPassengersPage', params: { selResps: departure?.label } });
  const submit = async () => {
    // Departure and line may still be undefined and the passengers none; `book` gets them as they
    // are. The line's id comes from the session, not from the route's parameter.
    const booking = { planId: departure?.id, passengers, lineUuid: line.lineBasic?.lineUuid };
    // The reservations are shown only after an answer; otherwise the form stays as filled in.
    if (await answerOf(book(screen, booking))) await showReservations(screen);
  };

  return (
    <View style={look.fill}>
      <LineMap session={session} hasSwitcher buttonsAt={s(70)} style={map} />
      <LinePanelWithStrip line={line}>
        <View style={styles.form}>
          <DepartureField days={line.planData} value={departure} onChange={setDeparture} />
          <BookingField
            name="乘车人员"
            value={passengers.map(({ userName }) => readName(userName)).join(',')}
            hint="添加乘车人"
            onPress={choosePassengers}
          />
          <BlueButton
            title="确认预约"
            onPress={submit}
            style={{ ...styles.confirm, ...(instructions && look.unseen) }}
          />
        </View>
      </LinePanelWithStrip>
      {instructions && <InstructionsSheet {...instructions} />}
    </View>
  );
}

const ARTICLE = '智能驾驶乘车须知';

/** They open by themselves, once. Nothing while they are not on view. */
function useInstructions(line?: DriverlessLine) {
  const name = sameCode(line?.lineBh, 3001) ? '3001沁东区文旅接驳线乘客须知' : ARTICLE;
  const { now } = useRichText({ name, module: '智能驾驶', page: ARTICLE });
  // False until the article is there; an empty article opens no sheet either.
  const html = now.state === 'there' && now.value;
  const [isRead, setIsRead] = useState(false);
  const isInFront = useScreenFocus();
  // Leaving the screen hides the sheet without marking it as read, so it is back on return. Once
  // closed, it stays away for as long as this page is mounted.
  if (!html || isRead || !isInFront) return undefined;
  return { html, onClose: () => setIsRead(true) };
}

const styles = StyleSheet.create({
  confirm: { marginTop: s(12) },
  form: { paddingHorizontal: s(15), paddingBottom: s(12) },
});
