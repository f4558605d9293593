/*
 * Handles a page's request to share a picture, where the type picks the chat or the album. Saving
 * takes only base64 data addresses, while the chat takes web addresses too; other requests end
 * without a message.
 */
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { album } from '@/platform/album';
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { WechatHelper } from '@/platform/WechatHelper';
import { isWebAddress } from '@/utils/webAddress';

import { textOf, type PageData } from './BridgeMessage';

const TO_A_CHAT = '1';
const TO_THE_ALBUM = '2';

/**
 * The lookahead wants at least one character of data but does not consume it, so the match is
 * exactly the prefix. For 'data:image/png;base64,AAAA' that is 22 characters, and slicing there
 * leaves 'AAAA'.
 */
const PICTURE = /^data:image\/(png|jpe?g);base64,(?=.)/;

const tellOfPermission = () =>
  showDialog({
    content: `没有读写权限。请在[设置]-[应用权限]-[${device.appName}]开启`,
    buttons: [{ text: '确定', primary: true }],
    dismissible: true,
  });

async function savePicture(url: string): Promise<void> {
  const [head, kind] = PICTURE.exec(url) ?? [];
  const isAndroid = OS === 'android';
  // Without a match head is undefined. Android goes on only with PNG, so a JPEG fails here before
  // the album is asked.
  if (!head || (isAndroid && kind !== 'png')) return toastUtil.fail('保存失败');
  const saving = album.save(url.slice(head.length), kind === 'png' ? 'png' : 'jpeg');
  const outcome = await (isAndroid ? withProgress('保存中~', saving) : saving);
  // A refusal opens the settings hint on Android only; elsewhere it gets the general failure
  // toast.
  if (outcome === 'saved') toastUtil.success('保存成功，请到图库中查看');
  else if (outcome === 'refused' && isAndroid) tellOfPermission();
  else toastUtil.fail('保存失败');
}

/** Sends a page's picture to a WeChat chat, or saves it to the album. */
export async function sharePicture(data: PageData): Promise<void> {
  const type = textOf(data.type);
  const url = textOf(data.url);
  if (type === TO_THE_ALBUM && url) await savePicture(url);
  // Any other address might be a file of the app's own.
  if (type === TO_A_CHAT && (isWebAddress(url) || url.startsWith('data:image/'))) {
    await WechatHelper.shareImage({ imageUrl: url, scene: 0 });
  }
}
