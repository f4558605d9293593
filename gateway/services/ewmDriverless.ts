/*
 * Runs the booking service for driverless lines: plans, passengers, reservations and boarding
 * codes. Each rider has one Bookings object, made on first use and held in a map that belongs to
 * the riders object. Handlers reach it through bookingsOf, which also demands the session header,
 * while free seats are counted across the bookings of all riders. Lines that are only planned show
 * no departures and can't be booked.
 */
import { decryptAES } from '../ciphers';
import { Bookings, freeSeats, isWaiting } from '../driverless/Bookings';
import { departureOf, HEADWAY_MS, schedule } from '../driverless/departures';
import { instructions } from '../driverless/instructions';
import { listedRecord, routeOf, routes } from '../driverless/lines';
import { boardingEntries, userPlan } from '../driverless/reservationRecords';
import { kept } from '../kept';
import { Refusal, UNKNOWN_SESSION } from '../refusal';
import { rideCode } from '../rideCodes';
import type { Riders } from '../Riders';
import type { Call, Service } from '../service';

/** By the rider's id. */
const allBookings = kept<Riders, Map<number, Bookings>>(() => new Map());

/** This service knows no difference between a missing session and an expired one. */
function bookingsOf(call: Call): Bookings {
  // Checked before call.rider is read, so a call without the header ends in this refusal.
  if (!call.headers.authtoken) throw new Refusal(UNKNOWN_SESSION, '请先登录');
  const all = allBookings(call.riders);
  const { id } = call.rider;
  if (!all.has(id)) all.set(id, new Bookings(id, call.now));
  return all.get(id)!;
}

/**
 * Without a host header the address is a bare path, such as /pages/driverless/shuttle.
 */
const page = ({ headers }: Call, path: string) =>
  `${headers.host ? `http://${headers.host}` : ''}/pages/${path}`;

const idsIn = (text: unknown) => String(text).split(',');

/**
 * Name and number come encrypted. A failure to decrypt either becomes an ordinary refusal and
 * doesn't escape as an unknown error.
 */
function person({ data }: Call): [name: string, idCard: string] {
  try {
    return [decryptAES(String(data.userName)), decryptAES(String(data.idCardAll))];
  } catch {
    throw new Refusal('4001', '身份信息有误');
  }
}

function book(call: Call): void {
  const { data, riders, now } = call;
  const bookings = bookingsOf(call);
  const departure = departureOf(data.planId);
  if (!departure || departure.route.line.isPlanned) throw new Refusal('4001', '班次不存在');
  // Seats are shared, so the count runs over everybody's bookings, not just this rider's. It is
  // taken right before booking, at the same now.
  const free = freeSeats(allBookings(riders).values(), departure, now);
  bookings.book(departure, idsIn(data.takeUserId), free, now);
}

function plan({ data, riders, now }: Call) {
  const route = routeOf(data.lineUuid);
  if (route.line.isPlanned) return [];
  // The callback lets schedule ask for the free seats of each departure without knowing about
  // bookings.
  return schedule(route, now, (one) => freeSeats(allBookings(riders).values(), one, now));
}

/**
 * A reservation stays here until one headway after it leaves, as long as a seat in it is still
 * waiting. The filters give a new array, so sorting doesn't reorder the stored reservations.
 */
const coming = (call: Call) =>
  bookingsOf(call)
    .reservations.filter(({ leaves }) => leaves + HEADWAY_MS > call.now)
    .filter(({ seats }) => seats.some((seat) => isWaiting(seat, call.now)))
    .sort((a, b) => a.leaves - b.leaves)
    .map((one) => userPlan(one, call.now));

function cancel(call: Call): void {
  const { resId, takeUserId } = call.data;
  // Without takeUserId the ids stay undefined, since idsIn would turn a missing value into the
  // single id "undefined".
  bookingsOf(call).cancel(resId, takeUserId ? idsIn(takeUserId) : undefined, call.now);
}

/**
 * showCode comes first, so if it throws for this reservation or passenger no code is handed out.
 */
function boardingCode(call: Call): string {
  const { orderId, takeUserId } = call.data;
  bookingsOf(call).showCode(orderId, String(takeUserId), call.now);
  return rideCode(takeUserId).qrcode;
}

/**
 * bookingsOf is called for its header check; its result isn't needed. The ticket is TY, the time
 * in milliseconds and the last four characters of the decrypted card number.
 */
function generalTicket(call: Call): string {
  bookingsOf(call);
  return `TY${call.now}${person(call)[1].slice(-4)}`;
}

function generalCode(call: Call): string {
  bookingsOf(call);
  return rideCode(call.data.takeUserId).qrcode;
}

export const ewmDriverless: Service = {
  '/getHomeProperties': (call) =>
    ['first-line', 'shuttle'].map((to) => page(call, `driverless/${to}`)),
  '/getHomeFile': (call) => page(call, 'video/driverless.webm'),
  '/queryAllLine': () => routes.filter(({ isListed }) => isListed).map(listedRecord),
  '/queryPlan': plan,
  '/queryLineRichText': ({ data }) => ({ content: instructions(routeOf(data.lineUuid).line.name) }),
  '/queryUserList': (call) => bookingsOf(call).passengers,
  '/addUserList': (call) => void bookingsOf(call).addPassenger(...person(call)),
  '/addUserPlan': book,
  '/queryUserNearPlan': coming,
  '/queryUserPlanList': (call) =>
    bookingsOf(call).reservations.map((one) => userPlan(one, call.now)),
  '/cancelBus': cancel,
  '/userSgin': (call) => boardingEntries(bookingsOf(call).find(call.data.resId), call.now),
  '/takeBus': boardingCode,
  '/getGeneralTicket': generalTicket,
  '/takeGeneralBus': generalCode,
};
