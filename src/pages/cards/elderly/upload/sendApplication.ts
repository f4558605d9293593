/*
 * Sends an elderly-card application (type 1) or a yearly inspection (type 2) with its photo and
 * video, and turns the answer into a verdict for the screen. The form is checked first. The upload
 * then runs through a shared sendOnce, which also gets a way to find out whether an earlier,
 * unanswered try went through. A refusal by the server is still a verdict, whereas a failure
 * without an answer ends in a toast and undefined.
 */
import { answerOf, dataOf } from '@/api/answers';
import { RequestFailure, SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { NETWORK_FAILURE } from '@/api/http';
import { sendOnce } from '@/api/sendOnce';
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

function verdictOf(type: Applicant['type'], { code, message }: ResponseEnvelope) {
  const { accepted, refused } = kinds[type];
  if (code === SUCCESS) return { isAccepted: true, title: accepted, text: `恭喜您${accepted}` };
  // An explained code without a message falls back to the fixed sentence as well.
  const text = (EXPLAINED.includes(code) && message) || '实名信息认证失败，请重新录入';
  return { isAccepted: false, title: refused, text };
}

/**
 * Two codes answer the question: success means no, the rider may still apply, and HAS_ELDERLY_CODE
 * means yes. Other codes throw, so a failed question is not mistaken for a no.
 */
async function hasCode(): Promise<boolean> {
  const { code, message } = await checkOpen();
  if (code !== SUCCESS && code !== HAS_ELDERLY_CODE) {
    throw new RequestFailure(message || NETWORK_FAILURE, code);
  }
  return code === HAS_ELDERLY_CODE;
}

/** The success that an earlier try without an answer has been after all. */
async function findAccepted(type: Applicant['type']): Promise<ResponseEnvelope | undefined> {
  // For an inspection, a card that is missing or has no isTakeBus counts as not yet accepted.
  const asking = type === '1' ? hasCode() : dataOf(getOldInfo()).then((card) => card?.isTakeBus);
  return (await withProgress(PROGRESS, asking)) ? { code: SUCCESS } : undefined;
}

async function upload({ type, mp4Url, photoUrl, oldManYktNo, ...identity }: Applicant & FaceFiles) {
  const files = {
    pictureFile: { uri: photoUrl, name: 'uploadPhoto' },
    videoFile: { uri: mp4Url, name: 'uploadMp4Url' },
  };
  // The test holds the fields to this order. For type 1 the spread of false adds nothing, so
  // cardNo is absent there.
  const texts = {
    idCardNo: encryptAES(identity.idCardNo),
    name: encryptAES(identity.name),
    ...(type === '2' && { cardNo: (await store.get('oldmanCardNo')) ?? '' }),
    oldManYktNo,
  };
  const answer = await multipartUpload(kinds[type].address, { files, texts }, PROGRESS);
  // A reply without a code has decided nothing: it is thrown like a lost connection, not read as a
  // refusal.
  if (!answer.code) throw new RequestFailure(NETWORK_FAILURE);
  // verdictOf compares codes as strings, so a numeric code would match nothing.
  return { ...answer, code: String(answer.code) };
}

/**
 * Made once for the module, so that calls share what it keeps of earlier tries.
 */
const send = sendOnce<ResponseEnvelope>();

/** Gives nothing, and tells why, where the form is not complete or no answer has come. */
export async function sendApplication(
  form: Applicant & FaceFiles,
): Promise<ApplicationVerdict | undefined> {
  const { type, mp4Url, photoUrl } = form;
  const complaint = complaintAbout(form) ?? (mp4Url && photoUrl ? undefined : '请重新拍照');
  if (complaint) return void toastUtil.message(complaint);

  const find = () => findAccepted(type);
  const sending = send(
    type,
    async (isAgain) => {
      const answer = await upload(form);
      // The first try may have got through only now, or the code is another account's.
      const isThere = isAgain && type === '1' && answer.code === HAS_ELDERLY_CODE;
      // Where find has nothing either, the server's refusal stands.
      return (isThere && (await find())) || answer;
    },
    find,
  );
  const answer = await sending.catch(toastUtil.reason);
  if (!answer) return undefined;
  const verdict = verdictOf(type, answer);
  // The server has verified the rider along the way.
  if (verdict.isAccepted) void answerOf(storeUserInfo());
  return verdict;
}
