/*
 * Shows the booking form: the line with its ends, the days and departures, and the chosen
 * passengers, with a confirm button in the footer. useSchedule supplies the departures and
 * useChosenPassengers the passengers; confirmReservation joins both into one order for book. A
 * made booking clears the stored passenger choice and gives way to the reservations, whereas any
 * other result leaves the rider on the form.
 */
import { StyleSheet, View } from 'react-native';

import { answerOf } from '@/api/answers';
import type { DriverlessStop, Passenger, PlanDay } from '@/api/driverlessRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { store } from '@/app/store';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import type { LineBasic, LoadedLine } from '../lines/lineRecords';
import { MOST_PASSENGERS, useChosenPassengers } from '../passengers/chosenPassengers';
import { BlueButton } from '../shared/BlueButton';
import { EndRows } from '../shared/EndRows';
import { look, tints } from '../shared/look';
import { Nothing } from '../shared/Nothing';
import { formatIdCard, readName } from '../shared/person';
import { PersonLines } from '../shared/PersonLines';
import { placeholders } from '../shared/placeholders';

import { book, showReservations } from './book';
import { ScheduleChips } from './ScheduleChips';
import { useSchedule } from './useSchedule';

export interface BookingParams {
  selLine?: LoadedLine;
  lineBasic?: LineBasic;
  planData?: PlanDay[];
  statList?: DriverlessStop[];
  startStation?: string | null;
  endStation?: string | null;
  routeName?: string;
}

export function ReservationInfoPage({ route }: ScreenProps<BookingParams | undefined>) {
  // The page can be opened without params, as the details page does. Then there is no lineUuid,
  // useSchedule sends no query, and confirming ends at the message asking for a departure.
  const { selLine, lineBasic, routeName, startStation, endStation } = route.params ?? {};
  const { schedule, plan, selectDate, selectTime } = useSchedule(selLine?.lineUuid);
  const { passengers, remove } = useChosenPassengers();
  const screen = useScreenLife();

  const confirmReservation = async () => {
    const booking = { planId: schedule.planId, passengers, lineUuid: lineBasic?.lineUuid };
    // A rejected call reloads the plan for fresh seat counts, and void turns the result into
    // undefined, so the next line stops.
    const isMade = await book(screen, booking).catch(() => void plan.reload());
    // False means the booking was refused, undefined that a choice was missing or the call failed.
    // The stored passengers then remain for another try.
    if (!isMade) return;
    // Comes only after success: clearing earlier would cost the rider the chosen passengers
    // whenever a booking fails.
    await answerOf(store.delete('checkedUser'));
    await showReservations(screen);
  };

  return (
    <ListPage
      title="预约信息"
      footer={<BlueButton title="确认预约" onPress={confirmReservation} style={styles.confirm} />}
    >
      <View style={styles.cards}>
        <View style={look.card}>
          <Text style={look.name}>{routeName || placeholders.line}</Text>
          <EndRows start={startStation} end={endStation} />
        </View>
        <View style={look.card}>
          <Loaded of={plan} small>
            {() => <ScheduleChips schedule={schedule} onDate={selectDate} onTime={selectTime} />}
          </Loaded>
        </View>
        <Passengers passengers={passengers} remove={remove} />
      </View>
    </ListPage>
  );
}

function addPassenger(held: Passenger[]): void {
  // The next page is given the ids in the order held, not the whole records.
  const params = { selResps: '', checkedUserIds: held.map(({ id }) => id) };
  routerHelper.navigate({ name: 'SelectPassengersPage', params });
}

/**
 * Takes the hook's result from the page instead of calling the hook itself, so the list on view is
 * the very one that confirmReservation sends.
 */
function Passengers({ passengers, remove }: ReturnType<typeof useChosenPassengers>) {
  // At the cap the button is both disabled and dimmed; a shorter list enables it again.
  const isFull = passengers.length >= MOST_PASSENGERS;
  return (
    <View style={[look.card, styles.passengers]}>
      <View style={look.row}>
        <Text style={[look.title, look.fill]} role="heading">
          乘车人信息
        </Text>
        <Button
          label="添加乘车人"
          disabled={isFull}
          onPress={() => addPassenger(passengers)}
          style={[styles.add, isFull && look.dimmed]}
        >
          <Text style={styles.addText}>+ 添加乘车人</Text>
        </Button>
      </View>
      {passengers.map((passenger, place) => (
        <View key={place} style={look.row}>
          <PersonLines
            name={readName(passenger.userName)}
            idCard={formatIdCard(passenger.idCard)}
          />
          <Icon
            label={`删除乘车人${readName(passenger.userName)}`}
            source={imgs.aiBus.delete}
            width={s(20)}
            onPress={() => remove(passenger)}
          />
        </View>
      ))}
      {passengers.length === 0 && <Nothing picture={imgs.aiBus.noPo} text="当前暂未添加乘车人" />}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: s(12) },
  passengers: { gap: 0, paddingVertical: s(4) },
  add: { minHeight: s(44), justifyContent: 'center' },
  addText: { fontSize: s(14), color: tints.deepBlue },
  confirm: { width: s(345) },
});
