/*
 * Runs `uploadPhoto` with the network, picker, permission and overlays mocked, so that each test
 * decides how one step ends. The outcome is read from the returned data, the message shown and the
 * calls that were or were not made. Unless a test says otherwise, the rider chooses the library
 * and picks a file.
 */
import { multipartUpload } from '@/api/upload';
import { deleteCapture } from '@/platform/captures';
import { pickPhoto, requestCameraPermission } from '@/platform/pickPhoto';

import { showActionSheet } from '../ActionSheet';
import { showDialog } from '../overlay/dialog';
import { toastUtil } from '../overlay/toast';

import { uploadPhoto } from './uploadPhoto';

jest.mock('@/api/upload', () => ({ multipartUpload: jest.fn() }));
jest.mock('@/platform/captures', () => ({ deleteCapture: jest.fn() }));
jest.mock('@/platform/pickPhoto', () => ({
  pickPhoto: jest.fn(),
  requestCameraPermission: jest.fn(),
}));
jest.mock('../ActionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('../overlay/dialog', () => ({ showDialog: jest.fn() }));
jest.mock('../overlay/toast', () => ({ toastUtil: { message: jest.fn(), fail: jest.fn() } }));

/**
 * The two sources have different limits, so passing on those of the wrong one would fail the test.
 */
const use = { address: 'to', camera: { quality: 0.5 }, library: { quality: 0.2, longestSide: 9 } };
const file = { uri: 'file:///a.jpg', name: 'a.jpg' };

beforeEach(() => {
  // Resetting also drops the answers set by an earlier test, not just its calls, so the defaults
  // must be given again after it.
  jest.resetAllMocks();
  jest.mocked(showActionSheet).mockResolvedValue('library');
  jest.mocked(pickPhoto).mockResolvedValue(file);
});

it('sends the pick within the limits of its source, and hands the data over unread', async () => {
  jest.mocked(multipartUpload).mockResolvedValue({ code: '9000', data: { url: 'u' } });
  expect(await uploadPhoto(use)).toEqual({ url: 'u' });
  expect(pickPhoto).toHaveBeenCalledWith('library', use.library);
  expect(multipartUpload).toHaveBeenCalledWith('to', { files: { file } }, '图片上传中...');
  // The picked file is deleted once the upload has ended; the lost network test expects the same
  // after a rejection.
  expect(deleteCapture).toHaveBeenCalledWith(file.uri);
});

it('starts no camera that the rider has refused', async () => {
  jest.mocked(showActionSheet).mockResolvedValue('camera');
  // The refusal ends the flow before the picker, with the dialog in place of a toast.
  jest.mocked(requestCameraPermission).mockResolvedValue(false);
  expect(await uploadPhoto(use)).toBeUndefined();
  expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ title: '相机权限没打开' }));
  expect(pickPhoto).not.toHaveBeenCalled();
});

it('sends nothing after a cancelled pick', async () => {
  jest.mocked(pickPhoto).mockResolvedValue(undefined);
  expect(await uploadPhoto(use)).toBeUndefined();
  expect(multipartUpload).not.toHaveBeenCalled();
});

// The second answer has the success code but empty data. Its message would tell the rider that all
// went well, so the general failure text is expected instead.
it.each([
  [{ code: '1003', message: '登录已过期' }, '登录已过期'],
  [{ code: '9000', message: '请求成功', data: '' }, '图片上传失败'],
])('takes %j for a failure', async (answer, told) => {
  jest.mocked(multipartUpload).mockResolvedValue(answer);
  expect(await uploadPhoto(use)).toBeUndefined();
  expect(toastUtil.message).toHaveBeenCalledWith(told);
});

it('tells of a lost network', async () => {
  // A rejection reaches the catch of `uploadPhoto`, which uses `fail` for the library and
  // `message` for the camera.
  jest.mocked(multipartUpload).mockRejectedValue(new Error('网络开小差了'));
  expect(await uploadPhoto(use)).toBeUndefined();
  expect(toastUtil.fail).toHaveBeenCalledWith('网络开小差了');
  expect(deleteCapture).toHaveBeenCalledWith(file.uri);
});
