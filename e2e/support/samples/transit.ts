/*
 * Maps the line, station, trip and driverless screens to sample parameters. Where a screen needs
 * records, its entry asks the gateway for them in the order in which a rider would collect them: a
 * line before its vehicles, a shuttle before its plan, a reservation before its order. The small
 * helpers at the top do the shared first steps, and the fixed `line`, `start` and `end` keep the
 * samples consistent with each other.
 */
import type { Ask } from '../../../gateway/askAs';
import { reserveNextBus } from '../../../gateway/driverless/reserveNextBus';
import type { DriverlessLine, PlanDay, UserPlan } from '../../../src/api/driverlessRecords';
import type { LineDetail, LineVehicles, NearbyStation } from '../../../src/api/lineRecords';
import type { TripAnswer } from '../../../src/api/tripRecords';

import { firstOf, type Samples } from './Samples';

const NEXTBUS = '/nextbus/nextbus/v2';
const DRIVERLESS = '/ewm-driverless/driverless/v2';

const line = { lineUuid: '12_0', lineNum: '12' };
const start = { name: '市民中心', lat: 29.999461, lng: 120.001865 };
const end = { name: '澈港大学南门', lat: 30.013475, lng: 120.006218 };

async function stationOnLine(ask: Ask) {
  const found = await ask<LineDetail>(`${NEXTBUS}/getLineSiteInfoByLineId`, line);
  // The answer names the two ends `stName` and `etName`, while the screens get them as `startName`
  // and `endName`.
  const lineDetail = { ...found, startName: found.stName, endName: found.etName };
  // The last stop but one, so that one stop still follows it. In a list of five this is the
  // fourth. A list with fewer than two stops would give undefined, which the `!` hides from the
  // compiler.
  return { lineDetail, stationInfo: lineDetail.statList!.at(-2)! };
}

async function nearestStation(ask: Ask) {
  // This query spells the longitude `lon`, unlike the `lng` of the screen parameters.
  const near = { lat: 30, lon: 120, radius: '500' };
  const found = await ask<{ stations: NearbyStation[] }>(`${NEXTBUS}/getNearLineByQuery`, near);
  return found.stations[0]!;
}

const shuttle = (ask: Ask) => firstOf(ask<DriverlessLine[]>(`${DRIVERLESS}/queryAllLine`));

/**
 * Called for its effect on the gateway's state. `void` drops the result, so the screen opens
 * without parameters.
 */
const withReservation = async (ask: Ask) => void (await reserveNextBus(ask));

/** Lines, stations, trips and the driverless bus. */
export const transitSamples = {
  RouteDetailPage: line,
  RouteBusPage: stationOnLine,
  RouteInfoPage: stationOnLine,
  async BusMapPage(ask) {
    const { lineDetail, stationInfo } = await stationOnLine(ask);
    // The vehicles are asked for relative to one stop, hence the `statSeq` of the same station
    // that the screen gets.
    const asked = { ...line, statSeq: stationInfo.statSeq };
    const { busListBefore } = await ask<LineVehicles>(`${NEXTBUS}/getLineInfoById`, asked);
    return { lineDetail, stationInfo, busInfo: busListBefore![0]! };
  },
  BindPersonRouteDetailPage: line,
  VoiceSetPage: async (ask) => ({
    station: await nearestStation(ask),
    stationLine: [{ ...line, statSequ: 5, stName: '火车站', etName: '会展中心' }],
  }),

  SearchPage: { start, end: {} },
  MoreSearchPage: { searchVal: '1', searchType: '1', upperParams: {} },
  async SearchAddressPage(ask) {
    const { stationName, stationZhpid } = await nearestStation(ask);
    return { name: stationName!, statusId: stationZhpid };
  },
  async BusStopDetailPage(ask) {
    const { stationName, stationZhpid } = await nearestStation(ask);
    return { name: stationName!, stationZhpid, lat: 30, lng: 120 };
  },
  TravelPlanningPage: { start, end: {}, edit: 'end' },
  GoBusStopListPage: { start, end },
  async GoBusStopPage(ask) {
    // The query wants four flat numbers, so both points are taken apart here.
    const ends = { startlon: start.lng, startlat: start.lat, endlon: end.lng, endlat: end.lat };
    const asked = { ...ends, type: '3', method: 0 };
    // Splits the list of plans from the fields that belong to the whole answer.
    const { transferMethonVos, ...found } = await ask<TripAnswer>(
      `${NEXTBUS}/searchBusTransfer`,
      asked,
    );
    // The first plan is merged with the answer's common fields. These are spread last, so they win
    // where a name occurs in both.
    return { start, end, route: { ...transferMethonVos![0]!, ...found }, index: 0, policy: 0 };
  },

  AiBusPage: withReservation,
  MyReservationPage: withReservation,
  AiBusReservationPage: async (ask) => ({ lineInfo: await shuttle(ask), operate: 1 }),
  AiBusConfirmPage: async (ask) => ({ selLine: await shuttle(ask) }),
  async ReservationInfoPage(ask) {
    const selLine = await shuttle(ask);
    // The plan is asked for with the whole shuttle record as its query, so the shuttle has to be
    // loaded first.
    const planData = await ask<PlanDay[]>(`${DRIVERLESS}/queryPlan`, selLine);
    const names = { routeName: '智驾1号线', startStation: '湖滨公园', endStation: '会展中心' };
    return { selLine, planData, ...names };
  },
  SelectPassengersPage: { selResps: '08:30', checkedUserIds: [100101] },
  SelectQRcodePage: async (ask) => ({ ...(await reserveNextBus(ask)), type: 'starting' }),
  async AiBusDetailsPage(ask) {
    // Reserving has to come before the query below, which reads the rider's plans from the same
    // gateway.
    const { resId } = await reserveNextBus(ask);
    const orderData = await firstOf(ask<UserPlan[]>(`${DRIVERLESS}/queryUserPlanList`));
    return { orderId: resId, orderData };
  },
} satisfies Samples;
