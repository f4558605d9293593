/*
 * Keeps the rider's address list and the address chosen for an order. Nothing is fetched until the
 * screen calls `load`, which gets the list and the default address and sets both together. A
 * choice takes effect at once, and a ref carries it over a load that is still running.
 */
import { useCallback, useRef, useState } from 'react';

import { rowsOf, successOf } from '@/api/answers';
import { getAddressList, getDefaultAddress } from '@/api/mall';
import type { DeliveryAddress } from '@/api/mallRecords';
import { sameCode } from '@/api/numeric';
import type { LoadState } from '@/components/loaded/useLoad';
import { useLatest } from '@/utils/latest';

import { asRider } from '../asRider';

interface Addresses {
  list: DeliveryAddress[];
  chosen?: DeliveryAddress;
}

export interface AddressBook {
  list: LoadState<DeliveryAddress[]>;
  chosen?: DeliveryAddress;
  choose: (address: DeliveryAddress) => void;
  /** Afterwards the default address is the chosen one, unless the rider chooses meanwhile. */
  load: () => void;
}

const FAILED = { state: 'failed' } as const;

/**
 * Asks for the default only once the list has come, and gives nothing if either call fails, so the
 * two are never half updated. A rider without a default address still counts as loaded, with
 * `chosen` undefined.
 */
async function loadAddresses(): Promise<Addresses | undefined> {
  const rider = await asRider({});
  const list = await rowsOf(getAddressList(rider));
  const usual = list && (await successOf(getDefaultAddress(rider)));
  if (!usual) return undefined;
  return {
    list,
    chosen: usual.data?.userAddressId == null ? undefined : usual.data,
  };
}

/** The rider's addresses, and the one that an order is to go to. */
export function useAddressBook(): AddressBook {
  const [list, setList] = useState<AddressBook['list']>({ state: 'loading' });
  const [chosen, setChosen] = useState<DeliveryAddress>();
  const latest = useLatest();
  const chosenMeanwhile = useRef<DeliveryAddress>(undefined);
  const load = useCallback(() => {
    const isCurrent = latest.begin();
    chosenMeanwhile.current = undefined;
    void loadAddresses().then((loaded) => {
      if (!isCurrent()) return;
      // A failed reload keeps the list that is on show; only one that was not there yet turns to
      // failed.
      if (!loaded) return setList((before) => (before.state === 'there' ? before : FAILED));
      const id = chosenMeanwhile.current?.userAddressId;
      // Looks the choice up in the new list: if it was changed, the new version is taken, and if
      // it is gone, the default takes its place.
      const kept = loaded.list.find(({ userAddressId }) => sameCode(userAddressId, id));
      setList({ state: 'there', value: loaded.list });
      setChosen(kept ?? loaded.chosen);
    });
  }, [latest]);
  const choose = (address: DeliveryAddress) => {
    // The running load reads the ref, since its closure would see only the `chosen` of an older
    // render.
    chosenMeanwhile.current = address;
    setChosen(address);
  };
  return { list, chosen, load, choose };
}
