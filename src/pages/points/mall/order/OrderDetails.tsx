/*
 * Shows one order and, while it waits for an address, lets the rider choose and save one. The
 * order is loaded by its id from the route; if it needs an address, the address book is loaded too
 * and its choice feeds the save button. A successful save tells the lists and then loads this
 * order again.
 */
import { useEffect, useState } from 'react';

import { successOf } from '@/api/endpoint';
import { orderDeliver } from '@/api/mall';
import type { DeliveryAddress, MallOrder } from '@/api/mallRecords';
import { eventBus } from '@/app/eventBus';
import { useReload } from '@/app/useReload';
import { toastUtil } from '@/components/overlay/toast';
import { useLatest } from '@/utils/latest';

import { AddressChooser } from '../addresses/AddressChooser';
import { receiverOf } from '../addresses/addresses';
import { useAddressBook } from '../addresses/useAddressBook';
import type { MallScreenProps } from '../Mall';
import { WideButton } from '../../parts/WideButton';
import { pointsMall } from '../pointsMall';
import { waitsForAddress } from '../rules/orders';
import { isOfType, orderPriceText, PriceType } from '../rules/prices';

import { OrderScreen } from './OrderScreen';
import { useOrder } from './useOrder';

/**
 * A cash order shows the bare amount, such as "12.5", and "0" when the amount is missing. Other
 * types show the full price text.
 */
const paidText = (order: MallOrder) =>
  isOfType(order.priceType, PriceType.cash) ? String(order.allPrice ?? 0) : orderPriceText(order);

/** An order of the points mall. One that is to be posted may still need its address. */
export function OrderDetails({ route }: MallScreenProps<'order'>) {
  const { order, reload } = useOrder(route.params?.orderId);
  const book = useAddressBook();
  const { isOpen } = useLatest();
  /** The order on view does not know of it until it has been loaded again. */
  const [savedFor, setSavedFor] = useState<MallOrder['orderId']>();
  // Taken out of the book so that the effect depends on the function and not on the whole book
  // object.
  const { chosen, load: loadAddresses } = book;
  const needsAddress = !!order && waitsForAddress(order);

  useEffect(() => {
    if (needsAddress) loadAddresses();
  }, [loadAddresses, needsAddress]);
  useReload(() => needsAddress && loadAddresses(), { needsLogin: true });

  // Checks the address before sending it, and stops without further steps if the call fails. The
  // lists are told before the check that the screen is still open, because they need the news even
  // if the rider has left. Remembering the order's id hides the button at once, before the reload
  // is through, and leaves it available for another order.
  const save = async ({ orderId }: MallOrder, address: DeliveryAddress) => {
    const { receiver, receiveNumber, receiverAddress } = address;
    if (!receiver || !receiveNumber || !receiverAddress)
      return toastUtil.message('收货地址信息不完整');
    if (!(await successOf(orderDeliver({ orderId, ...receiverOf(address) })))) return;
    eventBus.emit('listRefresh');
    if (!isOpen()) return;
    setSavedFor(orderId);
    toastUtil.message('保存成功');
    reload();
  };

  return (
    <OrderScreen
      mall={pointsMall}
      order={order}
      reload={reload}
      paidText={paidText}
      address={needsAddress && <AddressChooser mall={pointsMall} book={book} />}
    >
      {needsAddress && chosen && savedFor !== order.orderId && (
        <WideButton title="保存收货地址" onPress={() => save(order, chosen)} />
      )}
    </OrderScreen>
  );
}
