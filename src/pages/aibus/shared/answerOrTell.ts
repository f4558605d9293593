import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { toastUtil } from '@/components/overlay/toast';

/**
 * What a successful answer holds, with `data` missing for any other. Nothing where the answer no
 * longer counts or the call failed: the rider is then told why, or `otherwise`.
 */
export async function answerOrTell<Data>(
  call: Promise<ResponseEnvelope<Data>>,
  isCurrent: () => boolean,
  otherwise = '',
): Promise<{ isSuccess: boolean; data?: Data } | undefined> {
  try {
    const { code, data } = await call;
    // Somebody else's page tells nothing of the line.
    if (!code) throw new Error();
    if (!isCurrent()) return undefined;
    return code === SUCCESS ? { isSuccess: true, data: data ?? undefined } : { isSuccess: false };
  } catch (failure) {
    const message = (failure as Error).message || otherwise;
    if (message && isCurrent()) toastUtil.fail(message);
    return undefined;
  }
}
