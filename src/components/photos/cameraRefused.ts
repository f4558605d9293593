/*
 * What `uploadPhoto` shows when the camera permission is not granted.
 */
import type { Dialog } from '../overlay/dialog';

export const cameraRefused: Dialog = {
  title: '相机权限没打开',
  content: '请在手机的“设置”选项中,允许访问您的摄像头和麦克风',
  buttons: [{ text: '确定', primary: true }],
  dismissible: true,
};
