import { SUCCESS } from '@/api/envelope';
import { postSubmitInvitationCode } from '@/api/invitations';

interface Outcome {
  accepted: boolean;
  /** For the rider. */
  text: string;
}

const refused = (text?: string | null): Outcome => ({ accepted: false, text: text || '失败' });

/** Hands in a friend's code. Whether it counts is for the server to say. */
export async function enterInvitationCode(spreadKey: string): Promise<Outcome> {
  if (!spreadKey) return refused('请填写好友邀请码');
  if (!/^[a-zA-Z0-9]+$/.test(spreadKey)) return refused('请填写正确好友邀请码');
  try {
    const { code, message } = await postSubmitInvitationCode({ spreadKey });
    return code === SUCCESS ? { accepted: true, text: '填写成功' } : refused(message);
  } catch (failure) {
    return refused((failure as Error).message);
  }
}
