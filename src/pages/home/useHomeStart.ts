import { useEffect } from 'react';

import { buryingPoint } from '@/app/buryingPoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { lastFix } from '@/transit/position/homePoint';
import { useLatest } from '@/utils/latest';

/** What a new home tab does once: it tells of the visit, and goes on with a search left for a login. */
export function useHomeStart(): void {
  const latest = useLatest();

  useEffect(() => {
    const isHere = latest.begin();
    const goOnSearching = async () => {
      const [search, start] = await Promise.all([store.get('noLoginSE'), lastFix()]);
      if (!search || !isHere()) return;
      routerHelper.navigateForAPI({ name: 'SearchPage', params: { start, end: {} } });
    };
    void goOnSearching();
    void buryingPoint('首页', 1);
  }, [latest]);
}
