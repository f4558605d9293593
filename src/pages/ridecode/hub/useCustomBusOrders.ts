/*
 * Counts the booked custom buses once after mounting, in two steps: a session is opened, then the
 * count is asked for within it.
 */
import { useEffect, useState } from 'react';

import { dataOr } from '@/api/endpoint';
import { custoAuthCheckHide, getCountMyOrder } from '@/api/services';
import { useLatest } from '@/utils/latest';

import { inCustoSession, openCustoSession } from '../custobus/custoSession';

/** How many custom buses the rider has booked. */
export function useCustomBusOrders(): number {
  const [orders, setOrders] = useState(0);
  const latest = useLatest();
  useEffect(() => {
    const count = async () => {
      // No session means no count request, and the number stays 0.
      if (!(await openCustoSession(custoAuthCheckHide, latest.isOpen))) return;
      const { num } = await dataOr(inCustoSession(getCountMyOrder), {});
      if (latest.isOpen()) setOrders(num ?? 0);
    };
    void count();
  }, [latest]);
  return orders;
}
