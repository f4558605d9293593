import { listIn } from '@/api/endpoint';
import { RequestFailure } from '@/api/envelope';
import {
  custoAuthCheck,
  custoBuyTicketQuery,
  custoCrderListQuery,
  type CustomBusOrder,
  type CustomBusTicket,
} from '@/api/services';
import { CODE_KEPT_MS } from '@/codes/codeFeed';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';

import type { HandedOrder } from '../hub/useVisit';
import { reportVisit } from '../shared/reportVisit';

import { customBusSession } from './customBusSession';
import { findHanded, hasCode, journeyOf } from './customBusTicket';

/** An order with the ticket that the service has for it, or why it gave none. */
export interface ShownTicket {
  order: CustomBusOrder;
  ticket?: CustomBusTicket;
  failure?: string;
}

export interface CustomBusView {
  /** "failed": the service does not tell which buses the rider has booked. */
  state: 'opening' | 'failed' | 'open';
  orders: CustomBusOrder[];
  /** Tapped last; its ticket is under way. */
  asked?: CustomBusOrder;
  /** In place of the orders. */
  shown?: ShownTicket;
}

export const nothingYet: CustomBusView = { state: 'opening', orders: [] };

interface Wish {
  /** Opens by itself, once. */
  order?: HandedOrder;
  onOrderUsed: () => void;
}

/** `state` of a ticket whose `msg` is to be told in place of a code. */
const ONLY_TOLD = 6;

const NO_CODE = '获取二维码失败';

/** Lists the custom buses that the rider has booked, and gets the code of the chosen one. */
export function customBusCodes(
  draw: (change: Partial<CustomBusView>) => void,
  { order: handed, onOrderUsed }: Wish,
) {
  const visit = new Latest();
  const choices = new Latest();
  const ask = customBusSession(custoAuthCheck, visit.isOpen);
  let { state }: Pick<CustomBusView, 'state'> = nothingYet;
  /** On view since `shownAt`. */
  let shown: ShownTicket | undefined;
  let shownAt = 0;

  function enter(next: CustomBusView['state'], orders: CustomBusOrder[] = []): void {
    state = next;
    draw({ state, orders });
  }

  function show(ticket?: ShownTicket): void {
    shown = ticket;
    shownAt = Date.now();
    draw({ shown });
  }

  async function choose(order: CustomBusOrder): Promise<void> {
    const counts = choices.begin();
    draw({ asked: order });
    const journey = { orderNo: order.orderNo, journeyType: journeyOf(order) };
    const answer: ShownTicket = { order };
    try {
      answer.ticket = (await ask(() => custoBuyTicketQuery(journey))) ?? undefined;
    } catch (failure) {
      answer.failure = (failure instanceof RequestFailure && failure.message) || NO_CODE;
    }
    if (!counts()) return;
    draw({ asked: undefined });
    const { ticket } = answer;
    const isOnlyTold = ticket?.state === ONLY_TOLD;
    show(isOnlyTold ? undefined : answer);
    if (isOnlyTold) toastUtil.fail(ticket.msg || NO_CODE);
    else if (ticket) reportVisit();
  }

  /** Opens the order that another page has handed over. */
  function openHanded(orders: CustomBusOrder[], wanted: HandedOrder): void {
    const order = findHanded(orders, wanted);
    if (!order) return toastUtil.message('未查到订单');
    onOrderUsed();
    void choose({ ...order, ...wanted });
  }

  async function load(): Promise<void> {
    const counts = visit.begin();
    const orders = await ask(custoCrderListQuery).then(listIn, toastUtil.reason);
    if (!counts()) return;
    if (!orders) return enter('failed');
    enter('open', orders);
    if (handed) openHanded(orders, handed);
  }

  function open(): void {
    enter('opening');
    void load();
  }

  /**
   * The rider is back, or the phone has slept. What failed is tried again; a code that is old goes
   * before the next one comes.
   */
  function comeBack(): void {
    if (state === 'failed') return open();
    if (!shown) return;
    const { order, ticket } = shown;
    if (hasCode(ticket)) {
      if (Date.now() - shownAt <= CODE_KEPT_MS) return;
      show({ order });
    }
    void choose(order);
  }

  function showOrders(): void {
    choices.cancel();
    draw({ asked: undefined });
    show();
  }

  function close(): void {
    visit.close();
    choices.close();
  }

  return {
    open,
    close,
    choose: (order: CustomBusOrder) => void choose(order),
    showOrders,
    comeBack,
  };
}
