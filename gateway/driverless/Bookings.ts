/*
 * Keeps one rider's passengers and reservations and enforces the rules for booking, cancelling and
 * boarding. A seat has no stored status: it follows from `cancelledAt`, `boardsAt` and the time
 * passed in. Cancelled seats stay in their reservation as history but no longer take up room.
 * `freeSeats` counts across the bookings of all riders, and its result is handed to `book`, which
 * itself sees just its own rider.
 */
import type { Passenger } from '../../src/api/driverlessRecords';
import { encryptAES } from '../ciphers';
import { Refusal } from '../refusal';
import { COMMUTER_ID } from '../Riders';

import { HEADWAY_MS, nextLeaving, planIdOf, seatsOf, type Departure } from './departures';
import { routeOf } from './lines';

const DAY_MS = 86_400_000;
/** Nobody scans here: a passenger counts as boarded this long after the first code. */
const BOARDING_MS = 2 * 60_000;

export interface Seat {
  passenger: Passenger;
  cancelledAt?: number;
  boardsAt?: number;
}

export interface Reservation extends Departure {
  resId: string;
  madeAt: number;
  seats: Seat[];
}

/**
 * Without a code shown, the default of Infinity keeps the seat unboarded forever. The moment
 * `boardsAt` itself counts as boarded.
 */
export const hasBoarded = ({ boardsAt = Infinity }: Seat, now: number): boolean => boardsAt <= now;

export const isWaiting = (seat: Seat, now: number): boolean =>
  !seat.cancelledAt && !hasBoarded(seat, now);

const refuse = (message: string) => new Refusal('4001', message);

/**
 * Departures are compared by plan id, which covers both route and time, since the objects are
 * built anew. Boarded passengers still hold their seats.
 */
const takenSeats = (reservations: Reservation[], departure: Departure): Seat[] =>
  reservations
    .filter((one) => planIdOf(one) === planIdOf(departure))
    .flatMap(({ seats }) => seats.filter(({ cancelledAt }) => !cancelledAt));

/**
 * The floor of 0 is needed because `seatsOf` drops to 0 when a departure becomes the third from
 * now: with two seats booked the sum would be -2.
 */
export const freeSeats = (all: Iterable<Bookings>, departure: Departure, now: number): number =>
  Math.max(
    0,
    [...all].reduce(
      (left, { reservations }) => left - takenSeats(reservations, departure).length,
      seatsOf(departure, now),
    ),
  );

/** One rider's passengers and reservations: two of each to begin with. */
export class Bookings {
  readonly passengers: Passenger[] = [];
  /** The newest first. */
  readonly reservations: Reservation[] = [];

  constructor(
    private readonly riderId: number,
    now: number,
  ) {
    if (riderId !== COMMUTER_ID) return;
    const first = this.addPassenger('陈小澈', '110101199001011234');
    const second = this.addPassenger('林晓月', '110101199203054321');
    // Three whole days are a multiple of the ten-minute headway, so the sample departure stays on
    // the timetable and its plan id is a whole number.
    const leaves = nextLeaving(now) - 3 * DAY_MS;
    const ridden = [first, second].map((passenger) => ({ passenger, boardsAt: leaves }));
    this.add({ route: routeOf('3002_0'), leaves }, ridden, leaves - DAY_MS);
    // Made at `leaves`, cancelled ten minutes later, for a bus one day after that. It is added
    // second because `add` puts the newest in front.
    const cancelled = [{ passenger: first, cancelledAt: leaves + HEADWAY_MS }];
    this.add({ route: routeOf('3003_0'), leaves: leaves + DAY_MS }, cancelled, leaves);
  }

  addPassenger(name: string, idCard: string): Passenger {
    // The first passenger of rider 1001 gets 100101.
    const id = this.riderId * 100 + this.passengers.length + 1;
    const passenger = { id, userName: encryptAES(name), idCard };
    this.passengers.push(passenger);
    return passenger;
  }

  /**
   * All checks come before `add`, so a refused booking changes nothing. An unknown id yields no
   * passenger and shows up as a difference in length.
   */
  book(departure: Departure, ids: string[], free: number, now: number): void {
    const passengers = ids.flatMap((id) => this.passengers.filter((one) => String(one.id) === id));
    const taken = takenSeats(this.reservations, departure);
    if (passengers.length !== ids.length) throw refuse('乘车人不存在');
    if (departure.leaves + HEADWAY_MS <= now) throw refuse('该班次已发车');
    // Comparing by identity works because seats hold the same objects as `passengers`. A cancelled
    // passenger may book the same departure again.
    if (taken.some(({ passenger }) => passengers.includes(passenger)))
      throw refuse('乘车人已预约该班次，请勿重复预约');
    if (free < passengers.length) throw refuse('该班次余座不足');
    const seats = passengers.map((passenger) => ({ passenger }));
    this.add(departure, seats, now);
  }

  find(resId: unknown): Reservation {
    const reservation = this.reservations.find((one) => one.resId === String(resId));
    if (!reservation) throw refuse('预约不存在');
    return reservation;
  }

  /** Without `ids`, all who are still waiting. */
  cancel(resId: unknown, ids: string[] | undefined, now: number): void {
    for (const seat of this.waiting(resId, ids, now)) seat.cancelledAt = now;
  }

  showCode(resId: unknown, id: string, now: number): void {
    // `??=` keeps the first time: a code shown at 08:00 boards at 08:02, even if it is shown again
    // at 08:01.
    for (const seat of this.waiting(resId, [id], now)) seat.boardsAt ??= now + BOARDING_MS;
  }

  private waiting(resId: unknown, ids: string[] | undefined, now: number): Seat[] {
    // Missing `ids` match everybody, while an empty array matches nobody and ends in the refusal
    // below.
    const seats = this.find(resId).seats.filter(
      (seat) => isWaiting(seat, now) && (ids?.includes(String(seat.passenger.id)) ?? true),
    );
    if (seats.length === 0) throw refuse('没有待乘车的乘车人');
    return seats;
  }

  private add(departure: Departure, seats: Seat[], madeAt: number): void {
    // Counts before the insertion, so rider 1001 starts with ZJ1001000001. Numbers stay unique
    // because cancelling leaves the reservation in the list.
    const resId = `ZJ${this.riderId}${String(this.reservations.length + 1).padStart(6, '0')}`;
    this.reservations.unshift({ ...departure, resId, madeAt, seats });
  }
}
