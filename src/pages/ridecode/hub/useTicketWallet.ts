import { useEffect, useState } from 'react';

import { getIsOpenTicketAccount, getTimesTicketCount } from '@/api/card';
import { dataOf } from '@/api/dataOf';
import { answerOf, dataOr } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import { useLatest } from '@/utils/latest';

async function isAccountOpen(): Promise<boolean> {
  const accounts = await dataOf(getIsOpenTicketAccount());
  return !!accounts?.some(({ isOpen }) => sameCode(isOpen, 1));
}

/**
 * How many tickets the rider has, and whether there is an account to use them with. It counts as open
 * until the server says otherwise: a code that is there must not wait for this.
 */
export function useTicketWallet() {
  const [wallet, setWallet] = useState({ tickets: 0, isOpen: true });
  const latest = useLatest();
  useEffect(() => {
    const load = async () => {
      const { ticketSum } = await dataOr(getTimesTicketCount(), { ticketSum: 0 });
      if (!latest.isOpen()) return;
      const isOpen = (await answerOf(isAccountOpen())) ?? true;
      if (latest.isOpen()) setWallet({ tickets: ticketSum, isOpen });
    };
    void load();
  }, [latest]);
  return wallet;
}
