/*
 * Serves the special lines and their free day tickets. The line records are computed once at load
 * from the city's directions; the list request sends them without `tbPremiumLineInfo`, the detail
 * request with it. Free tickets have no state of their own: whether one can be had is read from
 * the rider's tickets, and taking one adds to that same list.
 */
import dayjs from 'dayjs';

import type { PremiumLineDetail } from '../../src/api/premiumLine';
import { directions } from '../city/directions';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

import { addTicket, ticketsOf } from './riderTickets';

const FREE = { takenToday: 0, toBeHad: 1, unused: 2 };
/**
 * 10,000 metres make 40 minutes.
 */
const METRES_A_MINUTE = 250;

/** They run on lines of the city, whose ids they bear. */
const specialLines = [
  { routeNo: '12', fares: 5, discountFare: 2, isDiscount: 1, limitedTimeOffer: 2, type: '0112' },
  { routeNo: '24', fares: 3, isDiscount: 0, isNew: true, type: '0124' },
];

/**
 * One record for each direction, with `lineStatus` 1 for the first and 2 for the second. Both
 * carry the ids of both directions. `type` is taken out of the spread and sent as `timesTypeNo`.
 */
const lines: PremiumLineDetail[] = specialLines.flatMap(({ type, ...line }) => {
  const ways = directions.filter((direction) => direction.line.id === line.routeNo);
  return ways.map(({ stops }, way) => ({
    ...line,
    lineStatus: way + 1,
    routeName: `${line.routeNo}路专线`,
    startSiteName: stops[0]!.name,
    endSiteName: stops.at(-1)!.name,
    lineMapId: ways[0]?.uuid,
    lineMapIdReture: ways[1]?.uuid,
    tbPremiumLineInfo: {
      lineLength: (stops.at(-1)!.at / 1000).toFixed(1),
      lineTime: Math.round(stops.at(-1)!.at / METRES_A_MINUTE),
      lineStartTime: way === 0 ? '07:00' : '07:30',
      lineEndTime: way === 0 ? '19:00' : '19:30',
      timesTypeNo: type,
    },
  }));
});

const ticketsOfType = (call: Call) =>
  ticketsOf(call).filter(({ ticketTypeNo }) => ticketTypeNo === call.data.ticketTypeNo);

/**
 * Looks for a ticket of this type whose validity starts on the day of the call, so yesterday's
 * does not block a new one. A `consumeNum` of 0 means unused; above that, today's has been taken.
 */
function freeState(call: Call): number {
  const today = ticketsOfType(call).find(({ startValidTime }) =>
    dayjs(startValidTime).isSame(call.now, 'day'),
  );
  if (!today) return FREE.toBeHad;
  return today.consumeNum ? FREE.takenToday : FREE.unused;
}

function takeFreeTicket(call: Call): void {
  const line = specialLines.find(({ type }) => type === call.data.ticketTypeNo);
  // This has to come before the state check: for an unknown type no ticket is found, and
  // `freeState` would say that one can be had.
  if (!line) throw new Refusal('3401', '客票不存在');
  if (freeState(call) !== FREE.toBeHad) throw new Refusal('3403', '今日已领取');
  addTicket(call, {
    ticketTypeName: `${line.routeNo}路专线乘车券`,
    ticketTypeNo: line.type,
    originalPrice: line.fares,
    days: [0, 0],
  });
}

export const specialLineService: Service = {
  '/premiumLine/lineInfoList': () => lines.map(({ tbPremiumLineInfo: _, ...listed }) => listed),
  '/premiumLine/lineInfo': ({ data }) =>
    lines.find(
      ({ routeNo, lineStatus }) =>
        routeNo === String(data.lineNo) && lineStatus === Number(data.lineStatus),
    ),
  '/dayTicket/queryTicketOrderIsFreeState': (call) => ({
    buyTicketOrderIsFreeState: freeState(call),
  }),
  '/dayTicket/buyTicketOrderIsFreeV2': takeFreeTicket,
  '/dayTicket/getTimesTicketListByTicketType': ticketsOfType,
};
