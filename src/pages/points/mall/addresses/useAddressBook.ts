import { useCallback, useState } from 'react';

import { successOf } from '@/api/endpoint';
import { getAddressList, getDefaultAddress } from '@/api/mall';
import type { DeliveryAddress } from '@/api/mallRecords';
import { useLatest } from '@/utils/latest';

import { asRider } from '../asRider';

interface Addresses {
  list: DeliveryAddress[];
  chosen?: DeliveryAddress;
}

export interface AddressBook extends Addresses {
  choose: (address: DeliveryAddress) => void;
  /** Afterwards the default address is the chosen one. */
  load: () => void;
}

async function loadAddresses(): Promise<Addresses | undefined> {
  const rider = await asRider({});
  const all = await successOf(getAddressList(rider));
  const usual = all && (await successOf(getDefaultAddress(rider)));
  if (!all || !usual) return undefined;
  return {
    list: all.data ?? [],
    chosen: usual.data?.userAddressId == null ? undefined : usual.data,
  };
}

/** The rider's addresses, and the one that an order is to go to. */
export function useAddressBook(): AddressBook {
  const [addresses, setAddresses] = useState<Addresses>({ list: [] });
  const latest = useLatest();
  const load = useCallback(() => {
    const counts = latest.begin();
    void loadAddresses().then((loaded) => loaded && counts() && setAddresses(loaded));
  }, [latest]);
  return { ...addresses, load, choose: (chosen) => setAddresses(({ list }) => ({ list, chosen })) };
}
