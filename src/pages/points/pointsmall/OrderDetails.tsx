/*
 * Loads the order named by the route and hands it to the shared OrderScreen. If the order still
 * waits for an address, the address book is loaded too, and a chooser and a save button appear.
 * Saving sends the chosen address, tells the order list, and then, if this screen is still open,
 * hides the button and loads the order again.
 */
import { useEffect, useState } from 'react';

import { successOf } from '@/api/answers';
import { orderDeliver } from '@/api/mall';
import type { DeliveryAddress, MallOrder } from '@/api/mallRecords';
import { eventBus } from '@/app/eventBus';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { AddressChooser } from '../mall/addresses/AddressChooser';
import { receiverOf } from '../mall/addresses/addresses';
import { useAddressBook } from '../mall/addresses/useAddressBook';
import type { MallScreenProps } from '../mall/Mall';
import { WideButton } from '../parts/WideButton';
import { pointsMall } from './pointsMall';
import { waitsForAddress } from '../mall/orders/orderRules';
import { isOfType, orderPriceText, PriceType } from '../mall/prices';

import { OrderScreen } from '../mall/orders/OrderScreen';
import { useOrder } from '../mall/orders/useOrder';

/**
 * A cash order shows its allPrice as a bare number, or 0 where there is none; other price types
 * are left to orderPriceText.
 */
const paidText = (order: MallOrder) =>
  isOfType(order.priceType, PriceType.cash) ? String(order.allPrice ?? 0) : orderPriceText(order);

/** An order of the points mall. One that is to be posted may still need its address. */
export function OrderDetails({ route }: MallScreenProps<'order'>) {
  const load = useOrder(route.params?.orderId);
  const order = load.now.state === 'there' ? load.now.value : undefined;
  const book = useAddressBook();
  const screen = useScreenLife();
  /** The order on view does not know of it until it has been loaded again. */
  const [savedFor, setSavedFor] = useState<MallOrder['orderId']>();
  const { chosen, load: loadAddresses } = book;
  const needsAddress = !!order && waitsForAddress(order);

  // needsAddress is false until the order is there, so the addresses are asked for only after the
  // order has come and turned out to need one.
  useEffect(() => {
    if (needsAddress) loadAddresses();
  }, [loadAddresses, needsAddress]);
  useReload(() => needsAddress && loadAddresses(), { needsLogin: true });

  const save = async ({ orderId }: MallOrder, address: DeliveryAddress) => {
    const { receiver, receiveNumber, receiverAddress } = address;
    if (!receiver || !receiveNumber || !receiverAddress)
      return toastUtil.message('收货地址信息不完整');
    // The request is held as a promise because two parties wait for it: the list's refresh,
    // whatever becomes of this screen, and the steps below, which need it open.
    const saving = successOf(orderDeliver({ orderId, ...receiverOf(address) }));
    // The list below hears of it though this screen may have closed.
    void saving.then((isSaved) => isSaved && eventBus.emit('listRefresh'));
    // Anything falsy ends here, so after a failed save the button stays and can be tapped again.
    if (!(await screen.whileOpen(saving))) return;
    // Keeps the order's id rather than a flag, so the button is hidden for this order alone and
    // not for another one shown later on the same screen.
    setSavedFor(orderId);
    toastUtil.success('保存成功');
    void load.reload();
  };

  return (
    <OrderScreen
      mall={pointsMall}
      load={load}
      paidText={paidText}
      address={needsAddress && <AddressChooser mall={pointsMall} book={book} />}
    >
      {needsAddress && chosen && savedFor !== order.orderId && (
        <WideButton title="保存收货地址" onPress={() => save(order, chosen)} />
      )}
    </OrderScreen>
  );
}
