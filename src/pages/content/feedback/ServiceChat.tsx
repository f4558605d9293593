/*
 * Opens the chat page with the rider's own phone in its address and wipes what the page has stored
 * on the device. Nothing is drawn until the address is built. Then an effect clears the cache on
 * Android, or reloads the page after a short wait elsewhere, and the wiping is repeated whenever a
 * load starts.
 */
import { useEffect, useRef } from 'react';

import { settings } from '@/app/settings/settings';
import { HostedPage, type HostedPageHandle } from '@/components/hosted/HostedPage';
import { useExtra } from '@/components/loaded/useExtra';
import { OS } from '@/platform/os';

import { ownPhone } from './Draft';

/**
 * Pages outside a secure context have no `caches`, hence the check.
 */
const FORGET_ALL = `
if (window.caches) caches.keys().then((names) => names.forEach((name) => caches.delete(name)));
localStorage.clear();
sessionStorage.clear();
true;`;

const IOS_RELOAD_MS = 100;

/**
 * The setting must already contain a "?", as the parameters are appended with "&". Encoding keeps
 * a "+" or "&" in the login name from changing the query.
 */
const loadAddress = async () =>
  `${settings.customerServiceChatUrl}&phone=${encodeURIComponent(await ownPhone())}&nickName=Hi`;

/** The outside provider's chat. It must never show what an earlier visit has left. */
export function ServiceChat() {
  const [address] = useExtra(loadAddress, '');
  const page = useRef<HostedPageHandle>(null);

  useEffect(() => {
    if (!address) return;
    if (OS === 'android') return page.current?.clearCache();
    const timer = setTimeout(() => page.current?.reload(), IOS_RELOAD_MS);
    // Leaving the chat before the wait is over cancels the reload.
    return () => clearTimeout(timer);
  }, [address]);

  const forget = () =>
    OS === 'android' ? page.current?.clearCache() : page.current?.runScript(FORGET_ALL);

  return (
    !!address && (
      <HostedPage ref={page} uri={address} title="智能助理" isPrivate onLoadStart={forget} />
    )
  );
}
