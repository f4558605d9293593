import { toastUtil } from '@/components/overlay/toast';

/** Nothing goes on without the rider's consent to the agreements, and the rider is told so. */
export function hasAgreed(checked: boolean): boolean {
  if (!checked) toastUtil.message('请先选择同意《隐私协议》,《用户协议》和《未成年隐私协议》');
  return checked;
}
