import { useEffect } from 'react';

import { toastUtil } from '@/components/overlay/toast';
import { onBackKey } from '@/platform/backKey';

import { exitOnSecondBack } from './exitOnSecondBack';
import { routerHelper } from './navigation/routerHelper';

const isFirstScreen = () => routerHelper.stack().length <= 1;
const warn = () => toastUtil.message('再按一次返回键退出应用');

/** Gives the back key to a home tab for as long as it is there. */
export function useExitOnSecondBack(): void {
  useEffect(() => {
    const backKey = onBackKey(exitOnSecondBack(isFirstScreen, warn));
    return () => backKey.remove();
  }, []);
}
