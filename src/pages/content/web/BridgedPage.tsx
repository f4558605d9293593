/*
 * Joins a hosted page to a Bridge for the life of one screen. Messages from the page go to
 * bridge.receive, and each load sets off bridge.greet; answers return through the handle that
 * attach gives to the bridge. The site decides which actions exist, how links are followed and
 * whether the cache is cleared.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';

import { settings } from '@/app/settings/settings';
import { useBackKey } from '@/app/useBackKey';
import { useScreenLife } from '@/app/useScreenLife';
import { HostedPage, type HostedPageHandle } from '@/components/hosted/HostedPage';
import { OS } from '@/platform/os';
import { payApps, type PayApps } from '@/platform/payApps';

import type { ShopParams } from '../routes';

import { Bridge } from './Bridge';
import { followLink } from './links';
import { PagePayments } from './PagePayments';
import type { Site } from './sites';

interface Props {
  site: Site;
  params: ShopParams | undefined;
  failureHeader?: ReactNode;
  onAddress?: (address: string) => void;
}

/** A hosted page that talks to the app, with the back key for its history. */
export function BridgedPage({ site, params, ...props }: Props) {
  const navigation = useNavigation();
  const screen = useScreenLife();
  const page = useRef<HostedPageHandle>(null);
  // Built once, in the state's initialiser, so that a running payment and the attached page
  // outlast a re-render.
  const [bridge] = useState(() => {
    const pay: PayApps['pay'] = (order, onTaken) => payApps.pay(order, screen.closing, onTaken);
    return new Bridge(site, screen, new PagePayments({ pay }, OS));
  });

  // Has to stay the same function between renders. React would otherwise call the old one with
  // null and the new one with the handle, detaching the bridge each time.
  const attach = useCallback(
    (handle: HostedPageHandle | null) => {
      page.current = handle;
      bridge.attach(handle);
    },
    [bridge],
  );

  // React sets refs before it runs effects, so the handle is already there on mount.
  useEffect(() => {
    if (site.clearsCache) page.current?.clearCache();
  }, [site]);

  useBackKey(() => {
    // Params may come from an advert.
    if (typeof params?.onGoBackPress === 'function') params.onGoBackPress();
    // The page's own history comes first. The screen is left when that has nowhere to go or no
    // page is attached.
    if (!page.current?.goBack()) navigation.goBack();
  });

  return (
    <HostedPage
      {...props}
      ref={attach}
      uri={params?.uri || settings.defaultWebUri}
      title={params?.title || undefined}
      showsProgress
      onLoad={() => void bridge.greet()}
      onMessage={(text, sender) => void bridge.receive(text, sender)}
      mayLoad={(address) => followLink(site.links, address)}
    />
  );
}
