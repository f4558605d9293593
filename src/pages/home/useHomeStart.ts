import { useEffect } from 'react';

import { buryingPoint } from '@/app/buryingPoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useScreenLife } from '@/app/useScreenLife';
import { lastFix } from '@/transit/position/homePoint';

/** What a new home tab does once: it tells of the visit, and goes on with a search left for a login. */
export function useHomeStart(): void {
  const screen = useScreenLife();

  useEffect(() => {
    const goOnSearching = async () => {
      const left = Promise.all([store.get('noLoginSE'), lastFix()]);
      const [search, start] = await screen.answer(left);
      if (!search) return;
      routerHelper.navigateForAPI({ name: 'SearchPage', params: { start, end: {} } });
    };
    void goOnSearching();
    void buryingPoint('首页', 1);
  }, [screen]);
}
