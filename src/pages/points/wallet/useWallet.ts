import { useEffect } from 'react';

import { buryingPoint } from '@/app/buryingPoint';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { useCloseable } from '@/utils/useCloseable';

import { Wallet } from './Wallet';

/** Loads the tab, and keeps it up with what happens elsewhere. */
export function useWallet(isSelected: boolean): Wallet {
  const wallet = useCloseable(() => new Wallet());

  useEffect(() => {
    // The switch that has opened the tab came before it could listen.
    wallet.refresh();
    void wallet.loadVideo();
    void buryingPoint('营销页', 1);
  }, [wallet]);

  const reload = () => void wallet.reload();
  useEvent('upJF', () => wallet.refresh());
  useEvent('pointsMallGoBack', reload);
  useEvent('yearEndPointsGoBack', reload);
  useEvent('CHANGE_FONT_SIZE', reload);
  useEvent('pointGoodsGoBack', () => void wallet.loadGoods());
  useEvent('addMoney', () => void wallet.loadBalance());
  useEvent('userUpdata', () => void wallet.followSession());
  // Most campaigns give their prizes without an event.
  useReturn(() => isSelected && void wallet.loadCounts());
  return wallet;
}
