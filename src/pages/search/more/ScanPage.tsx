/*
 * Hands the first code read to the `success` callback, if the route params carry one, and then
 * goes back.
 */
import { useRef } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { MyHeader } from '@/components/MyHeader';
import { QrScanner } from '@/platform/QrScanner';

import type { SearchRoutes } from '../routes';

/** Reads one QR code for the screen below. */
export function ScanPage({ route }: ScreenProps<Partial<SearchRoutes['ScanPage']> | undefined>) {
  // A ref changes at once, without waiting for a render, so a second code read before the screen
  // closes is dropped.
  const isDone = useRef(false);
  const onSuccess = (text: string) => {
    if (isDone.current) return;
    isDone.current = true;
    route.params?.success?.(text);
    routerHelper.goBack();
  };
  return (
    <>
      <MyHeader />
      <QrScanner onCode={onSuccess} />
    </>
  );
}
