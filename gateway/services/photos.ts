/*
 * Takes in uploaded pictures and gives pictures back by name as base64 text. Names such as
 * view-2.png are drawn by `landscape`; any other name is looked up among the uploads.
 */
import { landscape } from '../plain/landscape';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';
import { keepUpload } from '../Uploads';

function download({ data, uploads }: Call): string {
  const name = String(data.fileName);
  // The operator's own, in its notices.
  const view = /^view-(\d)\.png$/.exec(name)?.[1];
  // The pattern allows a single digit, so view-10.png would be sought among the uploads.
  const bytes = view ? landscape(Number(view)) : uploads.byName(name);
  if (!bytes) throw new Refusal('4004', '图片不存在');
  return bytes.toString('base64');
}

export const photos: Service = {
  '/user/v1/uploadImage': (call) => keepUpload(call, 'file'),
  '/user/v1/downloadPicture': download,
};
