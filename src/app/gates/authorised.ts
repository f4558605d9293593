/*
 * Asks the server whether the rider's phone number is authorised and picks one of three ways by
 * the code: go on, stop silently, or offer the ride code page.
 */
import { getIsDocumentInfo } from '@/api/card';
import { SESSION_ENDED, SUCCESS, type RequestFailure } from '@/api/envelope';
import type { UserRecord } from '@/api/userRecord';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';

import { routerHelper } from '../navigation/routerHelper';

type Action = () => void | Promise<void>;

/** Lets riders through who have authorised the app to use their ride codes. */
export async function authorised({ loginName }: UserRecord, go: Action): Promise<void> {
  // A failure is turned into a value here, so its code runs through the same checks below as that
  // of a good answer.
  const asking = getIsDocumentInfo({ phone: loginName }).catch(
    (failure: RequestFailure) => failure,
  );
  const { code } = await withProgress('请稍后', asking);
  if (code === SUCCESS) return go();
  if (SESSION_ENDED.includes(code)) return;
  showDialog({
    title: '温馨提示',
    content: '您当前尚未授权app，根据最新政策乘客授权app后，方可正常使用购票与乘车等功能',
    buttons: [
      { text: '再想想' },
      { text: '去开通', primary: true, onPress: () => routerHelper.navigate('RideCodePage') },
    ],
  });
}
