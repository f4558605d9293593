import { useEffect, useEffectEvent } from 'react';

import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';

/** Goes on, once, with the search that the rider left to log in. */
export function useSearchLeftForLogin(onSearch: (text: string) => Promise<void>): void {
  const goOn = useEffectEvent(async () => {
    const text = (await isUserLogin()) && (await store.get('noLoginSE'));
    if (!text) return;
    await store.delete('noLoginSE');
    await onSearch(text);
  });
  useEffect(() => void goOn(), []);
}
