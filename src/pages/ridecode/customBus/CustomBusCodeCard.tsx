/*
 * Draws one of three things from the view that customBusCodes keeps: the ticket on show, the list
 * of orders once they are known, or else a card that waits or offers another try.
 */
import { useCode } from '@/codes/useCode';

import type { HandedOrder } from '../hub/useVisit';
import { CodeCard } from '../shared/CodeCard';
import { Retry } from '../shared/Retry';
import { Waiting } from '../shared/Waiting';

import { customBusCodes, nothingYet } from './customBusCodes';
import { OrderList } from './OrderList';
import { OrderTicket } from './OrderTicket';

interface Props {
  /** Opens by itself, once. */
  order?: HandedOrder;
  onOrderUsed: () => void;
}

/** The codes of the custom buses that the rider has booked. */
export function CustomBusCodeCard(wish: Props) {
  const customBus = useCode((_, draw) => customBusCodes(draw, wish), nothingYet);
  // Comes before the state is looked at, since the state stays 'open' while a ticket is on show.
  if (customBus.shown) return <OrderTicket {...customBus.shown} onLeave={customBus.showOrders} />;
  if (customBus.state === 'open') return <OrderList {...customBus} onChoose={customBus.choose} />;
  return (
    <CodeCard title="澈港定制公交">
      {customBus.state === 'opening' ? <Waiting /> : <Retry onPress={customBus.open} />}
    </CodeCard>
  );
}
