import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

/** Waits for a call that sends a code by text message, and tells whether the code is on its way. */
export async function sendSmsCode(call: Promise<ResponseEnvelope>): Promise<boolean> {
  try {
    const { code } = await withProgress('正在发送验证码', call);
    if (code === SUCCESS) toastUtil.success('验证码已发送');
    return code === SUCCESS;
  } catch (failure) {
    toastUtil.reason(failure);
    return false;
  }
}
