/*
 * Switches the custom bus card between a ticket, the list of orders, and a waiting or retry card,
 * following the state that custoCodes draws.
 */
import { useCode } from '@/codes/useCode';

import type { HandedOrder } from '../hub/useVisit';
import { CodeCard } from '../shared/CodeCard';
import { Retry } from '../shared/Retry';
import { Waiting } from '../shared/Waiting';

import { custoCodes, nothingYet } from './custoCodes';
import { OrderList } from './OrderList';
import { OrderTicket } from './OrderTicket';

interface Props {
  /** Opens by itself, once. */
  order?: HandedOrder;
  /**
   * Handed on to custoCodes together with the order.
   */
  onOrderUsed: () => void;
}

/** The codes of the custom buses that the rider has booked. */
export function CustoCardPage(wish: Props) {
  const custo = useCode((_, draw) => custoCodes(draw, wish), nothingYet);
  // Tested first, so a shown ticket covers the list whatever the state; leaving it calls
  // showOrders.
  if (custo.shown) return <OrderTicket {...custo.shown} onLeave={custo.showOrders} />;
  if (custo.state === 'open') return <OrderList {...custo} onChoose={custo.choose} />;
  // Any state other than open or opening ends in the retry button.
  return (
    <CodeCard title="澈港定制公交">
      {custo.state === 'opening' ? <Waiting /> : <Retry onPress={custo.open} />}
    </CodeCard>
  );
}
