import { toastUtil } from '@/components/overlay/toast';
import { openAddress } from '@/platform/openAddress';

/** Opens an address outside of the app; a rider who taps in vain hears why nothing happens. */
export async function openOrTell(address: string): Promise<void> {
  if (!(await openAddress(address))) toastUtil.fail('无法打开链接');
}
