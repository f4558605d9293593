/*
 * Shows the two shops under one title, each with its own site rules. The mall page also notes the
 * return address found among the addresses its web view reports, and replaces itself with a new
 * page at that address when the native payment event arrives.
 */
import { useEffect, useRef } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { onNativeEvent } from '@/platform/nativeEvents';
import { OS } from '@/platform/os';

import type { ShopParams } from '../routes';

import { BridgedPage } from './BridgedPage';
import { returnAddressOf } from './links';
import { sites } from './sites';
import { WebHeader } from './WebHeader';

type Props = ScreenProps<ShopParams | undefined>;

const TITLE = '澈港公交商城';

/** An outside shop that pays through the app. */
export const WebViewPageShop = ({ route }: Props) => (
  <>
    <WebHeader title={TITLE} />
    <BridgedPage site={sites.shop} params={route.params} />
  </>
);

/** The bus mall. After a WeChat payment an iPhone opens it anew, where its pay page said. */
export function WebViewStorePage({ route }: Props) {
  // A ref and not state: the listener is registered once, yet must read the latest address, and a
  // change needs no new render.
  const backData = useRef('');

  useEffect(() => {
    if (OS !== 'ios') return;
    const subscription = onNativeEvent('ShopNotifyManager', 'getwxpaycallback', () => {
      const params = { uri: backData.current, title: '澄屹商城' };
      routerHelper.substitute('WebViewStorePage', { name: 'WebViewStorePage', params });
    });
    return () => subscription.remove();
  }, []);

  const watch = (address: string) => {
    // Addresses that carry no return address keep the last one found, so moving on from the pay
    // page does not lose it.
    backData.current = returnAddressOf(address) ?? backData.current;
  };

  return (
    <>
      <WebHeader title={TITLE} />
      <BridgedPage site={sites.mall} params={route.params} onAddress={watch} />
    </>
  );
}
