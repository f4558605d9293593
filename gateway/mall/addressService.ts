/*
 * Keeps an address book for each rider and checks the address fields that orders use as well. The
 * book is made at its first use, with the home address in it if the rider has an identity. Changes
 * go through `save`, which reads the fields before it touches the list, so an incomplete address
 * changes nothing.
 */
import type { DeliveryAddress, Receiver } from '../../src/api/mallRecords';
import { kept } from '../kept';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Fields, Service } from '../service';

/**
 * Zero marks the default address, so this value must not be tested for truthiness.
 */
const DEFAULT = 0;
const OTHER = 1;

export const homeOf = ({ identity, phone }: Rider): DeliveryAddress => ({
  userAddressId: 1,
  receiver: identity?.name ?? '',
  receiveNumber: phone,
  receiverProvince: '北京市',
  receiverCity: '北京市',
  receiverDistrict: '东城区',
  receiverAddress: '海棠路18号3幢502室',
  defaultAdd: DEFAULT,
});

/** Riders who have given their name have given an address, too. */
const bookOf = kept((rider: Rider) => ({ list: rider.identity ? [homeOf(rider)] : [], lastId: 1 }));

/**
 * Picks just the six receiver fields, and refuses if one is missing, empty or not a string.
 */
export function receiverOf(data: Fields): Receiver {
  const text = (key: keyof Receiver) => {
    if (typeof data[key] !== 'string' || !data[key])
      throw new Refusal('3410', '收货地址信息不完整');
    return data[key];
  };
  return {
    receiver: text('receiver'),
    receiveNumber: text('receiveNumber'),
    receiverProvince: text('receiverProvince'),
    receiverCity: text('receiverCity'),
    receiverDistrict: text('receiverDistrict'),
    receiverAddress: text('receiverAddress'),
  };
}

/**
 * Gives the position in the list, not the id, and refuses an unknown id, so that callers can
 * replace or splice without a check of their own.
 */
function placeOf({ rider, data }: Call): number {
  const { list } = bookOf(rider);
  const place = list.findIndex(({ userAddressId }) => userAddressId === Number(data.userAddressId));
  if (place < 0) throw new Refusal('3411', '地址不存在');
  return place;
}

/** A new default takes the place of the old one. */
function save({ rider, data }: Call, place: number, userAddressId: number): void {
  const { list } = bookOf(rider);
  const address = { ...receiverOf(data), userAddressId, defaultAdd: Number(data.defaultAdd) };
  // The others are demoted before the new address is put in, which leaves a single default.
  if (address.defaultAdd === DEFAULT) list.forEach((other) => (other.defaultAdd = OTHER));
  list[place] = address;
}

export const addressService: Service = {
  '/market/getAddressList': ({ rider }) => bookOf(rider).list,
  '/market/getDefaultAddress': ({ rider }) =>
    bookOf(rider).list.find(({ defaultAdd }) => defaultAdd === DEFAULT),
  '/market/addAddress': (call) => {
    // Ids count up from the last one given and are not taken from the list's length, so a deleted
    // address's id does not come back. The first added address gets 2.
    const book = bookOf(call.rider);
    save(call, book.list.length, ++book.lastId);
  },
  '/market/modifyAddress': (call) => save(call, placeOf(call), Number(call.data.userAddressId)),
  '/market/deleteAddress': (call) => void bookOf(call.rider).list.splice(placeOf(call), 1),
};
