import { SUCCESS } from '@/api/envelope';
import { multipartUpload } from '@/api/upload';
import { deleteCapture } from '@/platform/captures';
import {
  pickPhoto,
  requestCameraPermission,
  type PhotoLimits,
  type PhotoSource,
} from '@/platform/pickPhoto';

import { showActionSheet, type Choice } from '../ActionSheet';
import { showDialog } from '../overlay/dialog';
import { toastUtil } from '../overlay/toast';

import { cameraRefused } from './cameraRefused';

/** Where a photo goes, and how fine and large it may be from each source. */
export interface PhotoUse extends Record<PhotoSource, PhotoLimits> {
  address: string;
}

const sources: Choice<PhotoSource>[] = [
  { text: '拍照', value: 'camera' },
  { text: '相册选择', value: 'library' },
];

export const UPLOAD_FAILED = '图片上传失败';

async function mayUseCamera(): Promise<boolean> {
  if (await requestCameraPermission()) return true;
  showDialog(cameraRefused);
  return false;
}

async function sendFrom<Data>(source: PhotoSource, use: PhotoUse): Promise<Data | undefined> {
  if (source === 'camera' && !(await mayUseCamera())) return undefined;
  const file = await pickPhoto(source, use[source]);
  if (!file) return undefined;
  const upload = multipartUpload<Data>(use.address, { files: { file } }, '图片上传中...');
  const answer = await upload.finally(() => deleteCapture(file.uri));
  if (answer.code === SUCCESS && answer.data) return answer.data;
  // The message of a success without a file would say that all went well.
  toastUtil.message((answer.code !== SUCCESS && answer.message) || UPLOAD_FAILED);
  return undefined;
}

/**
 * Asks for a photo and sends it. Gives the answer's data as it came, or nothing where the rider
 * backed out or has been told what went wrong.
 */
export async function uploadPhoto<Data>(use: PhotoUse): Promise<Data | undefined> {
  const source = await showActionSheet('上传图片', sources);
  if (!source) return undefined;
  try {
    return await sendFrom<Data>(source, use);
  } catch (error) {
    const tell = source === 'library' ? toastUtil.fail : toastUtil.message;
    tell((error instanceof Error && error.message) || UPLOAD_FAILED);
    return undefined;
  }
}
