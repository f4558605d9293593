/*
 * Draws the two sides of inviting: how many friends have helped the rider, and the field where the
 * rider enters a friend's code. Both panels are drawn from GoddessState alone. Typed text leaves
 * through onType and returns as state.inviteCode, and the buttons call actions.
 */
import { StyleSheet } from 'react-native';

import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { s } from '@/utils/scaleSize';

import { Accent } from '../kit/looks/Accent';
import { Panel, Part, type PartOf } from '../kit/looks/Panel';
import { CampaignPill } from '../kit/looks/CampaignPill';
import { texts } from '../kit/looks/texts';
import { Tiles } from '../kit/looks/Tiles';

import type { GoddessActions } from './GoddessActions';
import { InvFlag, rightsOf, type GoddessState } from './goddessView';
import { theme } from './theme';

interface Props {
  part: PartOf;
  state: GoddessState;
  actions: GoddessActions;
}

/** The friends who have helped the rider. */
export function InvitedPanel({ part, state, actions }: Props) {
  // Falls back to 0 for a list that has not loaded, while `part` below still receives the
  // undefined list itself. The rights figure beside it includes used ones, so it can be higher
  // than the number of purchases left in GoodsPanel.
  const friends = state.inviteFriendList?.length ?? 0;
  return (
    <Panel title="邀请助力进度">
      <Text style={[texts.note, texts.centred]}>{'每邀请2名好友解锁一次购买资格(最多5次) '}</Text>
      <Tiles>
        <Part of={part(state.purchaseQualificationData)}>
          <Text style={texts.plain}>已获资格</Text>
          <Accent style={texts.figure}>{`${rightsOf(state).obtained}次`}</Accent>
        </Part>
        <Part of={part(state.inviteFriendList)}>
          <Button
            label={`已邀请${friends}人`}
            onPress={() => routerHelper.navigate('ErliuGoddessInvitePage')}
            style={styles.count}
          >
            <Text style={texts.plain}>已邀请</Text>
            <Accent style={texts.figure}>{`${friends}人 >`}</Accent>
          </Button>
        </Part>
      </Tiles>
      <CampaignPill label="邀请助力" size="large" onPress={actions.invite} />
    </Panel>
  );
}

/** The rider helps a friend, once. */
export function HelpCodePanel({
  part,
  state,
  actions,
  onType,
}: Props & { onType: (code: string) => void }) {
  // Undefined until the binding has loaded, and then the field is read-only.
  const flag = state.userBindStatus?.invFlag;
  // The two controls follow different flags: the field opens only for mayEnter (2), and the button
  // is disabled only for hasHelped (3). With any other flag the field is locked, yet a tap on the
  // button still reaches handleHelpInvite.
  const hasHelped = sameCode(flag, InvFlag.hasHelped);
  return (
    <Panel title="填写邀请码" of={part(state.userBindStatus)}>
      <TextField
        label="请输入邀请码"
        value={state.inviteCode}
        onChangeText={onType}
        readOnly={!sameCode(flag, InvFlag.mayEnter)}
        style={[texts.centred, styles.field]}
      />
      <CampaignPill
        label={hasHelped ? '已助力' : '帮助助力'}
        size="large"
        disabled={hasHelped}
        onPress={actions.handleHelpInvite}
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  count: { alignSelf: 'stretch', alignItems: 'center', gap: s(6) },
  field: { borderRadius: s(12), backgroundColor: theme.pale },
});
