import type { Receiver } from '@/api/mallRecords';
import { regionOf } from '@/pages/points/mall/addresses/addresses';

export const PHONE_LENGTH = 11;

/** The first thing that the rider still has to give. */
export function missingInAddress(form: Receiver): string | undefined {
  if (!form.receiver) return '请输入收货人姓名';
  if (!form.receiveNumber) return '请输入手机号';
  if (form.receiveNumber.length !== PHONE_LENGTH) return '请输入正确的手机号';
  if (!regionOf(form).every(Boolean)) return '请选择收货地址';
  return form.receiverAddress ? undefined : '请输入详细地址';
}
