import { QiyuanTools } from '@/platform/QiyuanTools';

import { qiyuan } from './cities';
import { cityDebt, payFare } from './fares';

export const QIYUAN_DEBT = cityDebt(qiyuan.code);

/** Asks the SDK of 岐原 to deduct what its rider owes. It never says what came of it. */
export const payQiyuanFare = () =>
  payFare(QIYUAN_DEBT, async () => {
    QiyuanTools.wxPayResultNotice();
    return 'unclear';
  });
