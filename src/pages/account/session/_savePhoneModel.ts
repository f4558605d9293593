import { savePhoneModel } from '@/api/universal';
import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { toastUtil } from '@/components/overlay/toast';
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { SystemVersionManager } from '@/platform/SystemVersionManager';

async function reportIphone(): Promise<void> {
  await new Promise<unknown>((resolve) => SystemVersionManager.getAppVersion(resolve));
  // The server files iPhones by the version of the app, not by their model.
  await savePhoneModel({ phoneManufacturer: 'apple', phoneModel: myConfig.appVersion });
}

async function reportAndroid({ brand, model } = device): Promise<void> {
  if (brand && model) await savePhoneModel({ phoneManufacturer: brand, phoneModel: model });
}

/** Welcomes the rider, tells the server what phone this is, and opens the app. */
export async function _savePhoneModel(): Promise<void> {
  toastUtil.success('登录成功');
  try {
    await (OS === 'ios' ? reportIphone() : reportAndroid());
  } catch {
    // The server can do without it.
  }
  routerHelper.reset({ name: 'MainTabPage' });
}
