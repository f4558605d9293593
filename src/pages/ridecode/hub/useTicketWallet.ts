import { useEffect, useState } from 'react';

import { getIsOpenTicketAccount, getTimesTicketCount } from '@/api/card';
import { dataOr } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import { useLatest } from '@/utils/latest';

/** How many tickets the rider has, and whether there is an account to use them with. */
export function useTicketWallet() {
  const [wallet, setWallet] = useState({ tickets: 0, isOpen: false });
  const latest = useLatest();
  useEffect(() => {
    const load = async () => {
      const { ticketSum } = await dataOr(getTimesTicketCount(), { ticketSum: 0 });
      if (!latest.isOpen()) return;
      const accounts = await dataOr(getIsOpenTicketAccount(), []);
      const isOpen = accounts.some((account) => sameCode(account.isOpen, 1));
      if (latest.isOpen()) setWallet({ tickets: ticketSum, isOpen });
    };
    void load();
  }, [latest]);
  return wallet;
}
