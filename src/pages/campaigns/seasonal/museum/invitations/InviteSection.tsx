import { View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { Text } from '@/components/Text';
import { picturesOf } from '@/missions/groups';

import { CampaignLink } from '../../../kit/looks/CampaignLink';
import { Accent } from '../../../kit/looks/Accent';
import { CampaignPill } from '../../../kit/looks/CampaignPill';
import { Inset, Panel } from '../../../kit/looks/Panel';
import { texts } from '../../../kit/looks/texts';
import { LightUpProgressBar } from '../../../kit/missions/LightUpProgressBar';
import { PrizeBlock } from '../../../kit/missions/PrizeBlock';

import { inviteState, type Inviting } from './inviteState';

interface Props extends Inviting {
  onInvite: () => Promise<void>;
  /** To give the gift's address, or to read the one that was given. */
  onAddress: () => void;
  onShowFriends: () => void;
}

/** Inviting friends for a gift that is sent by post. */
export function InviteSection({ mission, entry, ...on }: Props) {
  const { misFinishSize, prName } = (mission?.codeDicJs ?? {}) as Record<string, string>;
  const needed = Number(misFinishSize) || 0;
  const { friends, rewards, left, button, notice } = inviteState(entry);
  const buttons = {
    invite: { label: '邀请好友', onPress: on.onInvite },
    write: { label: '去填写', name: '去填写收货地址', onPress: on.onAddress },
    view: { label: '去查看', name: '去查看收货地址', onPress: on.onAddress },
  };
  return (
    <Panel title="邀请有礼">
      <Text style={[texts.strong, texts.centred]}>
        {`每邀请${needed}位新用户注册\n可获得`}
        <Accent>3连包纸巾1提</Accent>
      </Text>
      <PrizeBlock picture={picturesOf(mission)[0]} name={prName}>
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
      <CampaignLink label="查看邀请用户 >" name="查看邀请用户" onPress={on.onShowFriends} />
      <View style={texts.row}>
        <Counter label="我的奖励数" count={rewards} />
        <Counter label="剩余奖励数" count={left ?? '--'} />
      </View>
    </Panel>
  );
}

const Counter = ({ label, count }: { label: string; count: Numeric }) => (
  <View style={texts.fill} accessible>
    <Inset>
      <Text style={texts.note}>{label}</Text>
      <Text style={texts.plain}>
        <Accent style={texts.total}>{count}</Accent>提
      </Text>
    </Inset>
  </View>
);
