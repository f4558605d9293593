import { successOf } from '@/api/answers';
import { getPayChannel } from '@/api/card';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';

import { routerHelper } from '../navigation/routerHelper';

/** Lets riders with an electronic bus card through; the others are offered one. */
export async function IsOpenIsSaas(onOk: () => void | Promise<void>): Promise<void> {
  const answer = await withProgress('查询公交卡状态', successOf(getPayChannel()));
  // Without an answer nobody knows, and the rider has been told why.
  if (!answer) return;
  if (answer.data?.some(({ aliAuth }) => aliAuth === 1)) return onOk();
  showDialog({
    title: '温馨提示',
    content: '您未开通电子公交卡,是否现在开启',
    buttons: [
      { text: '再想想' },
      { text: '去开通', primary: true, onPress: () => routerHelper.navigate('RideCodePage') },
    ],
  });
}
