/*
 * Turns reservations into the records that the app shows, without changing them. `userPlan`
 * describes a whole reservation and `boardingEntries` gives one entry per seat; both rely on
 * `seatRecord`, so a passenger's state reads the same in either. That state depends on `now`, so
 * records have to be built afresh for each answer.
 */
import type { BoardingEntry, UserPlan, UserPlanPassenger } from '../../src/api/driverlessRecords';

import { hasBoarded, type Reservation, type Seat } from './Bookings';
import { planIdOf, timeText } from './departures';
import { lineRecord } from './lines';

function seatRecord(seat: Seat, now: number) {
  const { passenger, cancelledAt, boardsAt } = seat;
  // Cancelling wins: someone who showed a code and cancelled within the two minutes still has a
  // `boardsAt`, which later passes. When this is true `boardsAt` is set, as a missing one never
  // counts as boarded.
  const isOnBoard = !cancelledAt && hasBoarded(seat, now);
  return {
    takeUserId: passenger.id,
    userName: passenger.userName,
    idCard: passenger.idCard,
    cancel: cancelledAt ? 1 : 0,
    slotCard: isOnBoard ? '1' : '0',
    rideTime: isOnBoard ? timeText(boardsAt!) : null,
    cancelTime: cancelledAt ? timeText(cancelledAt) : null,
  } satisfies UserPlanPassenger;
}

export const userPlan = (reservation: Reservation, now: number): UserPlan => ({
  resId: reservation.resId,
  planId: planIdOf(reservation),
  lineName: lineRecord(reservation.route).lineName,
  beginTime: timeText(reservation.leaves),
  currentTime: timeText(now),
  createTime: timeText(reservation.madeAt),
  busNo: `${reservation.route.line.id}01`,
  userNames: reservation.seats.map(({ passenger }) => passenger.userName ?? ''),
  userPlanResp: reservation.seats.map((seat) => seatRecord(seat, now)),
});

export const boardingEntries = ({ seats, resId, leaves }: Reservation, now: number) =>
  seats.map((seat): BoardingEntry => ({
    ...seatRecord(seat, now),
    orderId: resId,
    beginTime: timeText(leaves),
  }));
