import { rowsOf, successOf } from '@/api/answers';
import { NETWORK_FAILURE } from '@/api/http';
import { shareFriendCode, shareFriendList } from '@/api/invitations';
import type { Numeric } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import { parseRecord } from '@/utils/parseRecord';

/** What the server gives a rider to send to friends. */
export interface Invitation {
  url: string;
  title?: string;
  /** The thumbnail's address. */
  img?: string;
}

export type InviteDialog = { kind: 'invite'; invitation: Invitation };

/** Nothing where the call failed. The later campaigns name their thumbnail `imgFriend`. */
export async function loadInvitation(groupCode: Numeric, missionId?: Numeric) {
  const answer = await successOf(shareFriendCode({ groupCode, missionId }));
  if (!answer) return undefined;
  const { url, title, img, imgFriend } = parseRecord<Invitation & { imgFriend: string }>(
    answer.data,
  );
  return { url, title, img: imgFriend || img };
}

/** Friends would get a dead message without a link: then the rider is told, and gets no sheet. */
export async function askInvitation(groupCode: Numeric, missionId?: Numeric) {
  const sent = await loadInvitation(groupCode, missionId);
  if (!sent) return undefined;
  const { url } = sent;
  if (url) return { kind: 'invite', invitation: { ...sent, url } } satisfies InviteDialog;
  toastUtil.message(NETWORK_FAILURE);
  return undefined;
}

/** Nothing where the call failed. */
export const loadFriends = (missionGroupCode: Numeric, missionId?: Numeric) =>
  rowsOf(shareFriendList({ missionGroupCode, missionId }));
