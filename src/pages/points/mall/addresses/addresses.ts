import type { DeliveryAddress, Receiver } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';

import { phoneProblem } from './phoneProblem';

/** An address as the server may send it, or an order that holds one. */
export type AnyAddress = { [Key in keyof DeliveryAddress]?: DeliveryAddress[Key] | null };

/** `defaultAdd`: 0 is the one that says yes. */
export const DefaultAdd = { yes: 0, no: 1 } as const;

export const isDefault = (address: AnyAddress | undefined): boolean =>
  sameCode(address?.defaultAdd, DefaultAdd.yes);

/** The six texts that an order takes over, and nothing else. */
export const receiverOf = (address: AnyAddress = {}): Receiver => ({
  receiver: address.receiver ?? '',
  receiveNumber: address.receiveNumber ?? '',
  receiverProvince: address.receiverProvince ?? '',
  receiverCity: address.receiverCity ?? '',
  receiverDistrict: address.receiverDistrict ?? '',
  receiverAddress: address.receiverAddress ?? '',
});

export function regionOf(address: AnyAddress): string[] {
  const { receiverProvince, receiverCity, receiverDistrict } = receiverOf(address);
  return [receiverProvince, receiverCity, receiverDistrict];
}

export const spaced = (...names: (string | null | undefined)[]): string =>
  names.filter(Boolean).join(' ');

export const wholeAddress = (address: AnyAddress): string =>
  spaced(...regionOf(address), address.receiverAddress);

export const spokenAddress = (address: AnyAddress): string =>
  spaced(
    address.receiver,
    address.receiveNumber,
    isDefault(address) ? '默认' : '',
    wholeAddress(address),
  );

/** The first thing that keeps a form from being saved. */
export function addressProblem(form: Receiver): string | undefined {
  if (!form.receiver.trim()) return '请输入收货人姓名';
  const wrongPhone = phoneProblem(form.receiveNumber);
  if (wrongPhone) return wrongPhone;
  if (!regionOf(form).every(Boolean)) return '请选择所在地区';
  return form.receiverAddress.trim() ? undefined : '请输入详细地址';
}
