import { toastUtil } from '@/components/overlay/toast';
import { clipboard } from '@/platform/clipboard';

/** Puts a text on the clipboard, and tells the rider once it is there. */
export async function copyText(text: string): Promise<void> {
  if (await clipboard.write(text)) toastUtil.message('复制成功');
}
