import { useEffect } from 'react';

import { buryingPoint } from '@/app/buryingPoint';
import { exitOnSecondBack } from '@/app/exitOnSecondBack';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { onBackKey } from '@/platform/backKey';
import { lastFix } from '@/transit/position/homePoint';
import { useLatest } from '@/utils/latest';

const isFirstScreen = () => routerHelper.stack().length <= 1;
const warn = () => toastUtil.message('再按一次返回键退出应用');

/** What a new home tab does once: it takes the back key, and goes on with a search left for a login. */
export function useHomeStart(): void {
  const latest = useLatest();

  useEffect(() => {
    const backKey = onBackKey(exitOnSecondBack(isFirstScreen, warn));
    return () => backKey.remove();
  }, []);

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
