/*
 * Shows the trip of the order form as one card and holds no state of its own. Places, moments and
 * waypoints come in as props, and each edit leaves through one of the two callbacks. Only the
 * moments of the trip are edited in place; a tap on a place opens the search, whose result doesn't
 * pass through this card.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import type { CharterCar, CharterTrip } from '@/api/charterRecords';
import { s } from '@/utils/scaleSize';

import { Captioned } from '../parts/Captioned';
import { look } from '../parts/look';
import { scoreOf, Vehicle } from '../parts/Vehicle';
import { UNCHOSEN } from '../openOrderForm';

import { earliestStart } from './earliestStart';
import { MomentFields } from './MomentFields';
import { PlaceBox } from './PlaceBox';
import { END, START } from './useOrderForm';
import { WaypointRows } from './WaypointRows';
import type { Waypoint } from './waypoints';

interface Props {
  car: CharterCar;
  trip: CharterTrip;
  waypoints: Waypoint[];
  /**
   * Gets only the fields that were edited, two at a time, so the receiver has to merge them into
   * the trip and not replace it.
   */
  onTripChange: (change: Partial<CharterTrip>) => void;
  onWaypointsChange: (waypoints: Waypoint[]) => void;
}

/** Where, when, and in what. */
export function TripCard({ car, trip, waypoints, onTripChange, onWaypointsChange }: Props) {
  // Read from the clock at each render, and shared by the start and the end of the trip. At 13:59
  // it is 22:09 on the same day, at 14:00 already 06:10 on the next.
  const earliest = earliestStart(dayjs());
  const end = (label: string, searchType: number, name: string) => (
    <Captioned caption={label}>
      <PlaceBox label={label} searchType={searchType} name={name} isChosen={name !== UNCHOSEN} />
    </Captioned>
  );
  return (
    <View style={[look.card, styles.card]}>
      <View style={look.row}>
        {end('出发位置', START, trip.startAddress.name)}
        {end('预计下车位置', END, trip.endAddress.name)}
      </View>
      <MomentFields
        labels={['出发日期', '出发时间']}
        day={trip.dayValue}
        time={trip.dayTimeValue}
        earliest={earliest}
        onChange={(dayValue, dayTimeValue) => onTripChange({ dayValue, dayTimeValue })}
      />
      <MomentFields
        labels={['结束日期', '结束时间']}
        day={trip.edayValue}
        time={trip.edayTimeValue}
        earliest={earliest}
        onChange={(edayValue, edayTimeValue) => onTripChange({ edayValue, edayTimeValue })}
      />
      <WaypointRows rows={waypoints} onChange={onWaypointsChange} />
      <Vehicle car={car} score={scoreOf(car)} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: s(14), padding: s(16) } });
