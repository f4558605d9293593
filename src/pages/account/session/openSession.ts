import { getApplyCancellation, getUserInfo } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { UserAnswer } from '@/api/userRecord';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { UpVersion } from '@/app/startup/UpVersion';
import { store } from '@/app/store';

async function storeRider({ tblUsers, zdIfDriverUserVo }: UserAnswer): Promise<void> {
  await store.save('userInfo', tblUsers);
  await store.save('driverUserInfo', zdIfDriverUserVo);
}

function announceRider(): void {
  eventBus.emit('userUpdata');
  eventBus.emit('userLogin');
  eventBus.emit('setDT');
  eventBus.emit('forBridgeLogin');
}

/** An account that is being cancelled can't be used: its rider gets that page instead of the app. */
async function _getApplyCancellation(): Promise<boolean> {
  const { code, data } = await getApplyCancellation();
  if (code !== SUCCESS) return false;
  if (data?.result !== '1') return true;
  routerHelper.replace({ name: 'LoginOutPage', params: { createTime: data.createTime } });
  return false;
}

/** Makes the stored session known to the whole app. Tells whether the rider may go in. */
export async function openSession(): Promise<boolean> {
  const { code, data } = await getUserInfo({ id: await store.get('userId') });
  if (code !== SUCCESS || !data?.tblUsers) return false;

  let mayGoIn = false;
  await UpVersion(async () => {
    await storeRider(data);
    announceRider();
    mayGoIn = await _getApplyCancellation();
  });
  return mayGoIn;
}
