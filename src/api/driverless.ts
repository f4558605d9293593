import { myConfig } from '@/app/config';

import type {
  BoardingEntry,
  DriverlessLine,
  DriverlessStop,
  LineGeometry,
  Passenger,
  PlanDay,
  UserPlan,
} from './driverlessRecords';
import { service } from './endpoint';
import type { Numeric } from './numeric';

const driverless = service(`${myConfig.request.baseUrldriverless}/driverless/v2`);
/** The lines' stops and routes lie on a service of their own. */
const lines = service(`${myConfig.request.baseUrlalchemy}/nextbus-alchemy/v2`);

interface Line {
  lineUuid: string;
}

interface Nearby extends Partial<Line> {
  lon: Numeric;
  lat: Numeric;
  /** Metres. */
  radius: string;
  ctype: 'gcj02';
}

interface Reservation {
  planId: Numeric;
  resId: Numeric;
}

/** Both enciphered. */
interface Person {
  userName: string;
  idCardAll: string;
}

interface Seat {
  takeUserId: Numeric;
  orderId: Numeric;
}

/** Nearest first. */
export const getNearLineByQuery = lines<Nearby, DriverlessStop[]>('/getNearLineByQuery');
export const queryLineBasic = lines<Line, DriverlessLine>('/queryLineBasic');
export const queryLinePoint = lines<Line, LineGeometry>('/queryLinePoint');

/** Address of the introduction's video. */
export const getHomeFile = driverless<void, string>('/getHomeFile');
/** Addresses that the entry's tiles open. */
export const getHomeProperties = driverless<void, string[]>('/getHomeProperties');
export const queryAllLine = driverless<void, DriverlessLine[]>('/queryAllLine');
export const queryPlan = driverless<Line, PlanDay[]>('/queryPlan');
export const queryLineRichText = driverless<Line, { content: string }>('/queryLineRichText');

export const queryUserList = driverless<void, Passenger[]>('/queryUserList');
export const addUserList = driverless<Person>('/addUserList');

/** `takeUserId` holds the passengers' ids, joined by commas. */
export const addUserPlan = driverless<Partial<Line> & { takeUserId: string; planId: Numeric }>(
  '/addUserPlan',
);
export const queryUserNearPlan = driverless<void, UserPlan[]>('/queryUserNearPlan');
export const queryUserPlanList = driverless<void, UserPlan[]>('/queryUserPlanList');
/** Cancels the whole reservation, or the passengers in `takeUserId`. */
export const cancelBus = driverless<
  Pick<UserPlan, 'planId' | 'resId'> & { takeUserId?: string; online?: '1' }
>('/cancelBus');

export const userSgin = driverless<Reservation, BoardingEntry[]>('/userSgin');
/** The boarding code's content, as hex digits. */
export const takeBus = driverless<Seat, string>('/takeBus');
/** The order of a ride without a reservation. */
export const getGeneralTicket = driverless<Person, Numeric>('/getGeneralTicket');
export const takeGeneralBus = driverless<Seat, string>('/takeGeneralBus');
