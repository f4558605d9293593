import { useCallback } from 'react';

import { answerOf, dataOf } from '@/api/answers';
import { getIsOpenTicketAccount, getTimesTicketCount } from '@/api/card';
import { sameCode } from '@/api/numeric';
import { custoAuthCheckHide, getCountMyOrder } from '@/api/services';
import type { ScreenLife } from '@/app/ScreenLife';
import { useExtra } from '@/components/loaded/useExtra';

import { customBusSession } from '../customBus/customBusSession';

async function isAccountOpen(): Promise<boolean> {
  const accounts = await dataOf(getIsOpenTicketAccount());
  return !!accounts?.some(({ isOpen }) => sameCode(isOpen, 1));
}

export async function loadTickets(screen: ScreenLife) {
  const count = await screen.whileOpen(answerOf(dataOf(getTimesTicketCount())));
  const hasAccount = (await answerOf(isAccountOpen())) ?? true;
  return { tickets: count?.ticketSum ?? 0, hasAccount };
}

/** Until the server says otherwise there is an account: a code that is there must not wait for this. */
const noTickets = { tickets: 0, hasAccount: true };

/** How many custom buses and tickets the rider has, and whether there is an account to use these with. */
export function useCounts(screen: ScreenLife) {
  const loadOrders = useCallback(async () => {
    const ask = customBusSession(custoAuthCheckHide, screen.isOpen);
    return (await ask(getCountMyOrder))?.num ?? 0;
  }, [screen]);
  const [customBus] = useExtra(loadOrders, 0);
  const [{ tickets, hasAccount }] = useExtra(
    useCallback(() => loadTickets(screen), [screen]),
    noTickets,
  );
  return { customBus, tickets, hasAccount };
}
