import type { RefObject } from 'react';
import type { View } from 'react-native';

import { toastUtil } from '@/components/overlay/toast';
import { album } from '@/platform/album';
import { snapshot } from '@/platform/snapshot';

const QUALITY = 0.9;

/** Puts a picture of a view into the rider's album, and tells how that went. */
export async function saveAlbum(viewShot: RefObject<View | null>): Promise<void> {
  const outcome = await snapshot(viewShot, QUALITY)
    .then((base64) => album.save(base64, 'jpeg'))
    .catch(() => 'failed');
  if (outcome === 'saved') toastUtil.success('保存成功');
  else toastUtil.fail('保存失败');
}
