/*
 * Draws the invitation panel: the offer, the prize with its progress, a button or a notice, a link
 * to the invited friends and two counters. It keeps no state of its own. inviteState reads the
 * user's status and names the button, and this component turns that name into a label and a
 * handler, while the mission supplies the goal, the prize's name and its picture.
 */
import { View } from 'react-native';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { Text } from '@/components/Text';
import { picturesOf } from '@/missions/groups';

import { Inset, Panel } from '../../../kit/looks/Panel';
import { CampaignPill } from '../../../kit/looks/CampaignPill';
import { CampaignLink } from '../../../kit/looks/CampaignLink';
import { LightUpProgressBar } from '../../../kit/missions/LightUpProgressBar';
import { PrizeBlock } from '../../../kit/missions/PrizeBlock';
import { Accent } from '../../../kit/looks/Accent';
import { texts } from '../../../kit/looks/texts';

import { inviteState } from './inviteState';

interface Props {
  shareData?: Mission;
  /**
   * Left out, it counts as a user who has invited nobody yet.
   */
  shareStatus?: UserMissionStatus;
  /** Rewards left in stock. */
  shareNum?: { hasCount?: Numeric | null };
  onInvitePress: () => void | Promise<void>;
  onAddressPress: () => void;
  /**
   * Called by the button that views an address already given, not by a disabled one.
   */
  onAddressDisabledPress: () => void;
  onViewInviteUsersPress: () => void;
}

/** Inviting friends for a gift that is sent by post. No page shows it: no answer gives its inputs. */
export function InviteSection({ shareData, shareStatus, shareNum, ...on }: Props) {
  const { misFinishSize, prName } = (shareData?.codeDicJs ?? {}) as Record<string, string>;
  // Text and numbers both work: "3" and 3 give 3. A missing goal becomes NaN and then 0.
  const needed = Number(misFinishSize) || 0;
  const { friends, rewards, button, notice } = inviteState(shareStatus);
  // Keyed by the button names of InviteState. Run status 0, for instance, gives 'write', which
  // shows 去填写 and calls onAddressPress.
  const buttons = {
    invite: { label: '邀请好友', onPress: on.onInvitePress },
    write: { label: '去填写', onPress: on.onAddressPress },
    view: { label: '去查看', onPress: on.onAddressDisabledPress },
  };
  // The progress bar is tested against undefined, so 0 friends still draws it.
  return (
    <Panel>
      <Text style={[texts.strong, texts.centred]}>
        {`每邀请${needed}位新用户注册\n可获得`}
        <Accent>3连包纸巾1提</Accent>
      </Text>
      <PrizeBlock picture={picturesOf(shareData)[0]} name={prName}>
        {friends !== undefined && (
          <LightUpProgressBar title="邀请进度" num={friends} total={needed} />
        )}
      </PrizeBlock>
      {button && <CampaignPill size="large" {...buttons[button]} />}
      {notice && (
        <Inset>
          <Text style={[texts.plain, texts.centred]}>{notice.join('\n')}</Text>
        </Inset>
      )}
      <CampaignLink
        label="查看邀请用户 >"
        name="查看邀请用户"
        onPress={on.onViewInviteUsersPress}
      />
      <View style={texts.row}>
        <Counter label="我的奖励数" count={rewards} />
        <Counter label="剩余奖励数" count={shareNum?.hasCount} />
      </View>
    </Panel>
  );
}

const Counter = ({ label, count }: { label: string; count?: Numeric | null }) => (
  <View style={texts.fill} accessible>
    <Inset>
      <Text style={texts.note}>{label}</Text>
      <Text style={texts.plain}>
        <Accent style={texts.total}>{count}</Accent>提
      </Text>
    </Inset>
  </View>
);
