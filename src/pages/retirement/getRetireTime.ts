import { retiretime } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import type { PersonType } from './personTypes';

/**
 * The server's result for a birth month ("YYYY-MM"): age, month and delay, joined by commas. Nothing
 * where the result on view is to stay.
 */
export async function getRetireTime(birth: string, type?: PersonType): Promise<string | undefined> {
  if (!birth) return void toastUtil.message('出生年月不能为空');
  if (!type) return void toastUtil.message('性别及人员类型不能为空');
  try {
    const { code, data } = await withProgress('', retiretime({ type: type.code, year: birth }));
    if (code !== SUCCESS) return undefined;
    return typeof data === 'string' ? data : '';
  } catch (failure) {
    const { message } = failure as Error;
    if (message) toastUtil.fail(message);
    return undefined;
  }
}
