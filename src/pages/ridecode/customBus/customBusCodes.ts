import { listIn } from '@/api/answers';
import { RequestFailure } from '@/api/envelope';
import {
  custoAuthCheck,
  custoBuyTicketQuery,
  custoCrderListQuery,
  type CustomBusOrder,
  type CustomBusTicket,
} from '@/api/services';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';

import type { HandedOrder } from '../hub/useVisit';
import { reportVisit } from '../shared/reportVisit';

import { customBusSession } from './customBusSession';
import { findHanded, journeyOf } from './customBusTicket';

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

  async function choose(order: CustomBusOrder): Promise<void> {
    const isCurrent = choices.begin();
    draw({ asked: order });
    const journey = { orderNo: order.orderNo, journeyType: journeyOf(order) };
    const shown: ShownTicket = { order };
    try {
      shown.ticket = (await ask(() => custoBuyTicketQuery(journey))) ?? undefined;
    } catch (failure) {
      shown.failure = (failure instanceof RequestFailure && failure.message) || NO_CODE;
    }
    if (!isCurrent()) return;
    draw({ asked: undefined });
    if (shown.ticket?.state === ONLY_TOLD) return toastUtil.fail(shown.ticket.msg || NO_CODE);
    if (shown.ticket) reportVisit();
    draw({ shown });
  }

  /** Opens the order that another page has handed over. */
  function openHanded(orders: CustomBusOrder[], wanted: HandedOrder): void {
    const order = findHanded(orders, wanted);
    if (!order) return toastUtil.message('未查到订单');
    onOrderUsed();
    void choose({ ...order, ...wanted });
  }

  async function load(): Promise<void> {
    const isCurrent = visit.begin();
    const orders = await ask(custoCrderListQuery).then(listIn, toastUtil.reason);
    if (!isCurrent()) return;
    if (!orders) return draw({ state: 'failed' });
    draw({ state: 'open', orders });
    if (handed) openHanded(orders, handed);
  }

  function open(): void {
    draw({ state: 'opening' });
    void load();
  }

  function close(): void {
    visit.close();
    choices.close();
  }

  return {
    open,
    close,
    choose: (order: CustomBusOrder) => void choose(order),
    showOrders: () => draw({ shown: undefined }),
  };
}
