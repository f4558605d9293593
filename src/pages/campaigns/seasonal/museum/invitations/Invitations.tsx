/*
 * Loads the invitation mission with the user's entry for it, then draws the section and whichever
 * of its two dialogs is open. One dialog state holds either the invitation to share or the address
 * form, told apart by kind, so both are never shown together. Sending an address reports the
 * mission, closes the form and reloads, in that order.
 */
import type { Receiver } from '@/api/mallRecords';
import { buildUserMisTr } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { toastUtil } from '@/components/overlay/toast';
import { customDataOf } from '@/missions/groups';
import { useDeeds } from '@/missions/useDeeds';

import { askInvitation, type InviteDialog } from '../../../kit/invitations/invitations';
import { InviteShareModal } from '../../../kit/invitations/InviteShareModal';
import { Panel } from '../../../kit/looks/Panel';
import { useCampaignDialog } from '../../../kit/useCampaignDialog';
import { themes } from '../../themes';

import { AddressModal } from './AddressModal';
import { InviteSection } from './InviteSection';
import { inviteState, INVITING, loadInviting } from './inviteState';

const showFriends = () => routerHelper.navigate('InvitationRecord');

/** The campaign's invitations, where the server runs them. */
export function Invitations() {
  const { now, reload, justDone } = useDeeds(loadInviting);
  useReload(reload, { needsLogin: true });
  const { shown, open, close, run } = useCampaignDialog<InviteDialog | { kind: 'address' }>(
    reload,
    [],
  );
  const screen = useScreenLife();

  // These returns must stay below the hooks, since React needs the same hooks called at every
  // render.
  if (now.state === 'loading') return null;
  if (now.state === 'failed') return <Panel title="邀请有礼" of={{ now, reload }} />;
  const { mission, entry } = now.value;
  if (!mission) return null;

  // Nothing is opened by hand here: the task's answer is left to run.
  const invite = () => run(() => askInvitation(INVITING.missionGroupCode, INVITING.missionId));
  const send = (form: Receiver) =>
    run(async () => {
      const userMissionId = entry?.userMissionId;
      // Without an entry there is no id to report against, so nothing is sent.
      if (userMissionId == null) return;
      const parcel = { ...INVITING, userMissionId, ...form };
      const sent = await justDone.once(`report ${userMissionId}`, () => buildUserMisTr(parcel));
      // A falsy answer stops here, before the toast, the closing and the reload.
      if (!sent) return;
      screen.leave(() => toastUtil.success('地址信息提交成功'));
      close();
      await reload();
    });

  // An empty title falls back to the theme's, as a missing one does. The address form is open to
  // editing just while inviteState answers 'write'.
  return (
    <>
      <InviteSection
        {...{ mission, entry }}
        onInvite={invite}
        onAddress={() => open({ kind: 'address' })}
        onShowFriends={showFriends}
      />
      {shown?.kind === 'invite' && (
        <InviteShareModal
          url={shown.invitation.url}
          title={shown.invitation.title || themes.museum.title}
          description=""
          thumb={shown.invitation.img}
          onClose={close}
        />
      )}
      {shown?.kind === 'address' && (
        <AddressModal
          myAddressInfo={customDataOf<Receiver>(entry)}
          disable={inviteState(entry).button !== 'write'}
          onClose={close}
          onConfirm={send}
        />
      )}
    </>
  );
}
