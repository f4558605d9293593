import { getApplyCancellation } from '@/api/account';
import { SUCCESS } from '@/api/envelope';

import { eventBus } from '../eventBus';
import { storeUserInfo } from '../loadUserInfo';
import { routerHelper } from '../navigation/routerHelper';
import { store } from '../store';

import { mainEntered } from './enterMain';

async function storeFreshRecord(): Promise<boolean> {
  const answer = await storeUserInfo();
  if (!answer) return false;
  await store.save('driverUserInfo', answer.zdIfDriverUserVo);
  await store.delete('custoToken');
  eventBus.emit('userUpdata');
  return true;
}

/** An account that is being cancelled can't be used: its rider gets that page and nothing else. */
async function holdCancelledAccount(): Promise<void> {
  const { code, data } = await getApplyCancellation();
  if (code !== SUCCESS || data?.result !== '1') return;
  await mainEntered;
  routerHelper.reset({ name: 'LoginOutPage', params: { createTime: data.createTime } });
}

/** The rider's record as the server has it today. A failure changes nothing. */
export async function refreshUserInfo(): Promise<void> {
  try {
    if (await storeFreshRecord()) await holdCancelledAccount();
  } catch (error) {
    console.warn('The user record was not refreshed', error);
  }
}
