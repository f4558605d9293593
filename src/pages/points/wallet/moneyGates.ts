import { eventBus } from '@/app/eventBus';
import { authorised } from '@/app/gates/authorised';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { UnAddMoney } from '@/app/gates/UnAddMoney';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';

/** The wallet is for verified riders who have authorised the app. */
export async function openWallet(): Promise<void> {
  await RealNameCheck(await store.get('userInfo'), (user) =>
    authorised(user, () => {
      eventBus.emit('addMoney');
      eventBus.emit('canAddMoney');
      routerHelper.navigate('WalletOld');
    }),
  );
}

/** A top-up is for verified riders whose balance is not being refunded. */
export async function openTopUp(): Promise<void> {
  let isFree = false;
  await UnAddMoney(() => (isFree = true));
  if (!isFree) return;
  await RealNameCheck(await store.get('userInfo'), () => routerHelper.navigate('RechargePage'));
}
