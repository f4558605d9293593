import { getDefaultSkin, switchSkin } from '@/api/account';
import { dataOr, successOf } from '@/api/answers';
import type { Numeric } from '@/api/numeric';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

/** The ride codes draw themselves from this copy. */
async function refreshDefaultSkin(): Promise<void> {
  const skin = await dataOr(getDefaultSkin(), null);
  if (skin) await store.save('defaultSkin', skin);
}

/** Puts a skin on the ride codes. Tells whether the rider now has it in use. */
export async function wearSkin({ skinType }: { skinType: Numeric }): Promise<boolean> {
  if (!(await successOf(switchSkin({ skinType })))) return false;
  toastUtil.success('切换皮肤成功');
  void refreshDefaultSkin();
  return true;
}
