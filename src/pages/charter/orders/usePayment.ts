import { useMemo } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { toastUtil } from '@/components/overlay/toast';
import { usePayApps } from '@/platform/payApps';
import { useLatest } from '@/utils/latest';

import { Payment, type PaymentScreen } from './Payment';

/** Back to the charter home, which takes the detail's place where it is not open below. */
export function leaveForHome(): void {
  if (routerHelper.stack().includes('DZHome')) routerHelper.navigateForAPI('DZHome');
  else routerHelper.substitute('DZOrderDetail', { name: 'DZHome' });
}

export function usePayment(reload: PaymentScreen['reload']): Payment['pay'] {
  const payApps = usePayApps();
  const { isOpen } = useLatest();
  return useMemo(
    () =>
      new Payment({ payApps, reload, isOpen, tell: toastUtil.message, leave: leaveForHome }).pay,
    [payApps, reload, isOpen],
  );
}
