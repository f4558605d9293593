import { answerOf } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { elderlyUploads } from '@/api/tickets';
import { multipartUpload } from '@/api/upload';
import { storeUserInfo } from '@/app/loadUserInfo';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { encryptAES } from '@/utils/ciphers';

import { complaintAbout, type Applicant, type FaceFiles } from '../Applicant';

export interface Verdict {
  isAccepted: boolean;
  title: string;
  text: string;
}

const kinds = {
  1: { address: elderlyUploads.application, accepted: '验证成功', refused: '验证失败' },
  2: { address: elderlyUploads.inspection, accepted: '年检成功', refused: '无法年检' },
};

/** Refusals whose message is meant for the rider. */
const EXPLAINED = ['1558', '1561', '1557', '1552'];

function verdictOf(type: Applicant['type'], answer: ResponseEnvelope): Verdict {
  const code = String(answer.code);
  const { accepted, refused } = kinds[type];
  if (code === SUCCESS) return { isAccepted: true, title: accepted, text: `恭喜您${accepted}` };
  const text = (EXPLAINED.includes(code) && answer.message) || '实名信息认证失败，请重新录入';
  return { isAccepted: false, title: refused, text };
}

/** Nothing where the server has not judged it: the rider has been told why, and may try again. */
export async function sendApplication(form: Applicant & FaceFiles): Promise<Verdict | undefined> {
  const { type, mp4Url, photoUrl, oldManYktNo } = form;
  const complaint = complaintAbout(form) ?? (mp4Url && photoUrl ? undefined : '请重新拍照');
  if (complaint) return void toastUtil.message(complaint);

  const files = {
    pictureFile: { uri: photoUrl, name: 'uploadPhoto' },
    videoFile: { uri: mp4Url, name: 'uploadMp4Url' },
  };
  const texts = {
    idCardNo: encryptAES(form.idCardNo),
    name: encryptAES(form.name),
    ...(type === '2' && { cardNo: (await store.get('oldmanCardNo')) ?? '' }),
    oldManYktNo,
  };
  const upload = multipartUpload(kinds[type].address, { files, texts }, '请稍后...');
  const answer = await upload.catch(toastUtil.reason);
  const verdict = answer && verdictOf(type, answer);
  // The server has verified the rider along the way.
  if (verdict?.isAccepted) void answerOf(storeUserInfo());
  return verdict;
}
