import { useEffect, useState } from 'react';

import { OS } from '@/platform/os';
import { alipayManager } from '@/platform/StartHelper';

/** An iPhone can be asked whether Alipay is installed. */
export function useIsShowAli(): boolean {
  const [isShowAli, setIsShowAli] = useState(true);
  useEffect(() => {
    if (OS !== 'ios') return;
    alipayManager.alipayisinstalled((answer) => setIsShowAli(answer === 'cancancan'));
  }, []);
  return isShowAli;
}
