import { answerOf, successOf } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import { checkOpen, elderlyUploads, getOldInfo, HAS_ELDERLY_CODE } from '@/api/tickets';
import { multipartUpload } from '@/api/upload';
import { storeUserInfo } from '@/app/loadUserInfo';
import { store } from '@/app/store';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { encryptAES } from '@/utils/ciphers';

import { complaintAbout, type Applicant, type FaceFiles } from '../Applicant';

export interface ApplicationVerdict {
  isAccepted: boolean;
  title: string;
  text: string;
}

const kinds = {
  1: { address: elderlyUploads.application, accepted: '验证成功', refused: '验证失败' },
  2: { address: elderlyUploads.inspection, accepted: '年检成功', refused: '无法年检' },
};

/** Refusals whose message is meant for the rider. */
const EXPLAINED = [HAS_ELDERLY_CODE, '1561', '1557', '1552'];

const PROGRESS = '请稍后...';

const accept = (type: Applicant['type']): ApplicationVerdict => {
  const title = kinds[type].accepted;
  return { isAccepted: true, title, text: `恭喜您${title}` };
};

function verdictOf({ type, mayHaveArrived }: Applicant, answer: ResponseEnvelope) {
  const code = String(answer.code);
  if (code === SUCCESS || (mayHaveArrived && code === HAS_ELDERLY_CODE)) return accept(type);
  const text = (EXPLAINED.includes(code) && answer.message) || '实名信息认证失败，请重新录入';
  return { isAccepted: false, title: kinds[type].refused, text };
}

const tellNoAnswer = () => void toastUtil.message(NETWORK_FAILURE);

/** Whether the server has accepted a try that had no answer; nothing where it doesn't say. */
async function hasArrived(type: Applicant['type']): Promise<boolean | undefined> {
  if (type === '2') {
    const card = await successOf(getOldInfo());
    return card && !!card.data?.isTakeBus;
  }
  const open = await answerOf(checkOpen());
  return open?.code ? open.code === HAS_ELDERLY_CODE : tellNoAnswer();
}

async function upload(form: Applicant & FaceFiles): Promise<ResponseEnvelope | undefined> {
  const { type, mp4Url, photoUrl, oldManYktNo } = form;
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
  const sending = multipartUpload(kinds[type].address, { files, texts }, PROGRESS);
  const answer = await sending.catch(toastUtil.reason);
  return !answer || answer.code ? answer : tellNoAnswer();
}

/** `unclear`: no answer, of which the rider has been told. Nothing where the form is not complete. */
export async function sendApplication(
  form: Applicant & FaceFiles,
): Promise<ApplicationVerdict | 'unclear' | undefined> {
  const { type, mp4Url, photoUrl, mayHaveArrived } = form;
  const complaint = complaintAbout(form) ?? (mp4Url && photoUrl ? undefined : '请重新拍照');
  if (complaint) return void toastUtil.message(complaint);

  const arrived = mayHaveArrived && (await withProgress(PROGRESS, hasArrived(type)));
  if (arrived === undefined) return 'unclear';
  const answer = arrived ? { code: SUCCESS } : await upload(form);
  if (!answer) return 'unclear';
  const verdict = verdictOf(form, answer);
  // The server has verified the rider along the way.
  if (verdict.isAccepted) void answerOf(storeUserInfo());
  return verdict;
}
