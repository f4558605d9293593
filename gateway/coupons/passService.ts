/*
 * Sells passes and reports on them. `order` checks the request and opens a payment whose callback
 * is `deliver`, which creates the ticket and records the purchase. That record then drives the
 * other answers: whether the rider has bought already, whether an order is paid, and the purchase
 * history.
 */
import type { TicketPurchase } from '../../src/api/ticketRecords';
import { kept } from '../kept';
import { serverTime } from '../missions/period';
import { pageOf } from '../pageOf';
import { prepaid } from '../prepaid';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';

import { passes, type PassData } from './passes';
import { addTicket, ticketsOf } from './riderTickets';

type Purchase = TicketPurchase & { orderNo: string; ticketType: string };

const ORDER = { open: 1, paid: 3 };

/** The newest first. */
const purchasesOf = kept((_: Rider): Purchase[] => []);

/**
 * Counts by class, not by pass, so a purchase blocks every pass with the same `ticketType`.
 */
const purchasesIn = (rider: Rider, ticketType: unknown) =>
  purchasesOf(rider).filter((purchase) => purchase.ticketType === ticketType);

const passOf = (ticketTypeNo: unknown) =>
  passes.find(({ product }) => product.ticketTypeNo === ticketTypeNo);

function deliver({ product, ticketType, onBought }: PassData, orderNo: string, call: Call): void {
  // The price and the two limits are taken out, so that the ticket gets the remaining fields and
  // its own `allNum` and `days`.
  const { truePrice, validDay, ridingNum, ...shown } = product;
  // Day 0 counts as the first, hence the minus one: a `validDay` of 3 gives days 0 to 2.
  const ticket = addTicket(call, { ...shown, allNum: ridingNum, days: [0, validDay - 1] });
  const { ticketTypeName, startValidTime, endValidTime } = ticket;
  purchasesOf(call.rider).unshift({
    ...{ orderNo, ticketType, ticketTypeName, startValidTime, endValidTime },
    payMoney: truePrice,
    payTime: serverTime(call.now),
  });
  // Comes last, because it needs the finished ticket and the purchase is recorded by then.
  onBought?.(call, ticket);
}

function order(call: Call) {
  const { data, rider, payments } = call;
  const pass = passOf(data.ticketTypeNo);
  if (!pass) throw new Refusal('3401', '客票不存在');
  // Both refusals come before `payments.open`, so a refused request leaves no order behind.
  if (purchasesIn(rider, pass.ticketType).length > 0) throw new Refusal('3402', '每人限购一份');
  // The callback reads the very constant that this call assigns. It may run only after `open` has
  // returned, or reading `orderNo` would throw.
  const orderNo: string = payments.open(() => deliver(pass, orderNo, call), rider);
  return { orderNo, ...prepaid(data.payType, orderNo) };
}

export const passService: Service = {
  '/dayTicket/getDayTicketList': ({ data }) => [passOf(data.ticketTypeNo)?.product ?? []].flat(),
  '/dayTicket/queryUserIsBuyTicketOrder': ({ data, rider }) => ({
    buyTicketOrderState: purchasesIn(rider, data.ticketType).length > 0 ? '0' : '1',
  }),
  '/dayTicket/buyDayTicketOrder': order,
  '/buy/orderPayState': ({ data, rider }) => {
    // An order counts as paid once `deliver` has recorded it. Any other number, even an unknown
    // one, is reported as open.
    const isPaid = purchasesOf(rider).some(({ orderNo }) => orderNo === data.orderNo);
    return { orderState: isPaid ? ORDER.paid : ORDER.open };
  },
  '/dayTicket/dayTicketBuyRecord': ({ data, rider }) =>
    pageOf(purchasesIn(rider, data.ticketType), { current: data.page, size: data.pageSize }),
  '/dayTicket/getDayTicketOrderList': (call) =>
    ticketsOf(call).filter(({ ticketTypeNo }) => passOf(ticketTypeNo)),
};
