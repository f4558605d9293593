import { useEffect, useState } from 'react';

import { dataOr } from '@/api/endpoint';
import { custoAuthCheckHide, getCountMyOrder } from '@/api/services';
import { store } from '@/app/store';
import { AppSystemId } from '@/utils/enums';
import { useLatest } from '@/utils/latest';

import { inCustoSession } from '../custobus/custoSession';

/** Makes sure of a custom-bus token. */
async function openCustoSession(counts: () => boolean): Promise<boolean> {
  if (await store.get('custoToken')) return true;
  const rider = await store.get('userInfo');
  const login = { loginName: rider?.loginName ?? '', systemId: AppSystemId.定制公交 };
  const session = await dataOr(custoAuthCheckHide(login), null);
  if (!session?.token || !counts()) return false;
  await store.save('custoToken', session.token);
  return true;
}

/** How many custom buses the rider has booked. */
export function useCustomBusOrders(): number {
  const [orders, setOrders] = useState(0);
  const latest = useLatest();
  useEffect(() => {
    const count = async () => {
      if (!(await openCustoSession(latest.isOpen))) return;
      const { num = 0 } = await dataOr(inCustoSession(getCountMyOrder), {});
      if (latest.isOpen()) setOrders(num);
    };
    void count();
  }, [latest]);
  return orders;
}
