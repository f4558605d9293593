import { getApplyCancellation, getUserInfo } from '@/api/account';
import { dataOf } from '@/api/answers';
import { savePhoneModel } from '@/api/universal';
import type { UserAnswer } from '@/api/userRecord';
import { myConfig } from '@/app/config';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { UpVersion } from '@/app/startup/UpVersion';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { SystemVersionManager } from '@/platform/SystemVersionManager';

/** Takes the rider whose session is stored into the app, unless that is too old for the server. */
export async function openApp(): Promise<void> {
  const user = await dataOf(getUserInfo({ id: await store.get('userId') }));
  if (!user?.tblUsers) throw new Error('登录失败');
  if (!(await UpVersion())) return;
  await announceRider(user);
  if (!(await mayGoIn())) return;
  toastUtil.success('登录成功');
  await reportPhone();
  routerHelper.reset({ name: 'MainTabPage' });
}

async function announceRider({ tblUsers, zdIfDriverUserVo }: UserAnswer): Promise<void> {
  await store.save('userInfo', tblUsers);
  await store.save('driverUserInfo', zdIfDriverUserVo);
  eventBus.emit('userUpdata');
  eventBus.emit('userLogin');
  eventBus.emit('setDT');
  eventBus.emit('forBridgeLogin');
}

/** An account that is being cancelled can't be used: its rider gets that page instead of the app. */
async function mayGoIn(): Promise<boolean> {
  const application = await dataOf(getApplyCancellation());
  if (application?.result !== '1') return true;
  const { createTime } = application;
  routerHelper.replace({ name: 'LoginOutPage', params: { createTime } });
  return false;
}

async function phoneModel() {
  if (OS !== 'ios') return { phoneManufacturer: device.brand, phoneModel: device.model };
  await new Promise<unknown>((resolve) => SystemVersionManager.getAppVersion(resolve));
  // The server files iPhones by the version of the app, not by their model.
  return { phoneManufacturer: 'apple', phoneModel: myConfig.appVersion };
}

/** The server can do without it. */
async function reportPhone(): Promise<void> {
  try {
    const { phoneManufacturer, phoneModel: model } = await phoneModel();
    if (phoneManufacturer && model) await savePhoneModel({ phoneManufacturer, phoneModel: model });
  } catch {
    // The app opens all the same.
  }
}
