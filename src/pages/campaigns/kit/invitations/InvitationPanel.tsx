/*
 * Draws a campaign's invitation panel from two sources: the mission group and summary handed in,
 * and the list of friends, which it loads itself. The number of friends feeds the progress bars,
 * while badges and chances come from the rider's states on the server. Taps go straight to the
 * callbacks, so whoever renders the panel must pass new `invitations` afterwards to have the
 * friends asked for again.
 */
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InvitedFriend } from '@/api/invitations';
import type { Mission, Prize, UserMissionStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { copyText } from '@/app/copyText';
import { useExtra } from '@/components/loaded/useExtra';
import { Text } from '@/components/Text';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { startsWithGift } from '@/missions/takePrize';
import { s } from '@/utils/scaleSize';

import { Panel } from '../looks/Panel';
import { CampaignPill } from '../looks/CampaignPill';
import { useTheme } from '../looks/Themed';
import { CLAIM, COLLECTED, DRAW, isUncollected, NOT_YET, pillOf } from '../missions/badges';
import { LightUpProgressBar } from '../missions/LightUpProgressBar';
import { PrizeBlock } from '../missions/PrizeBlock';
import { prizeTypeIcon } from '../missions/prizeTypeIcon';

import { loadFriends } from './invitations';
import { firstReward, stepProgress, type InvitationSummary } from './invitationSummary';
import { InviteRecordList } from './InviteRecordList';

type Done = void | Promise<void>;

interface Props {
  groupCode: Numeric;
  /** With each new one the friends are asked for again. */
  invitations: GroupWithStatus;
  /**
   * Without it there is neither a draw block nor a won prize; the first reward still shows.
   */
  summary?: InvitationSummary;
  onClaim: (entry: UserMissionStatus) => Done;
  onCollect: (prize: Prize) => Done;
  onDraw: (chance: Prize | undefined, groupCode: Numeric) => Done;
  onInvite: () => Done;
}

/**
 * Only a mission's first prize is shown. The picture follows from the prize's type, not from an
 * address the server sends.
 */
function offerOf(mission: Mission | undefined) {
  const prize = mission?.missionPrizes?.[0];
  return { picture: prizeTypeIcon(prize?.prizeType, 2), name: prize?.prizeName };
}

/** What inviting friends brings, the way to do it, and who has come. */
export function InvitationPanel({ groupCode, invitations, summary, ...taps }: Props) {
  const { accent } = useTheme();
  // The callback keeps its identity while `groupCode` stays the same. Undefined friends are
  // unknown ones, which differs from an empty list.
  const [friends, reload] = useExtra<InvitedFriend[] | undefined>(
    useCallback(() => loadFriends(groupCode), [groupCode]),
    undefined,
  );
  // Starts with the first `invitations`, so the effect's first run asks for nothing.
  const askedWith = useRef(invitations);
  useEffect(() => {
    // Compared by identity: a new object counts as news even with equal content, and a run caused
    // by a changed `reload` alone does not ask again. The ref is updated after the comparison, or
    // no difference would ever be seen.
    if (askedWith.current !== invitations) void reload();
    askedWith.current = invitations;
  }, [reload, invitations]);

  // Until the friends are known, no bar says how many there are.
  const count = friends?.length ?? 0;
  const first = firstReward(invitations, count);
  const { step, chances = 0, won = [] } = summary ?? {};
  const { entry, badge } = first;
  const reward = offerOf(first.mission);
  const code = invitations.status.customData;
  // The step's own group code goes first; the panel's stands in only where that is null or
  // undefined.
  const draw = () => taps.onDraw(step?.missionPrizes?.[0], step?.missionGroupCode ?? groupCode);
  return (
    <>
      <Panel title="邀请有礼">
        <PrizeBlock
          {...reward}
          badge={entry && badge && pillOf(badge, () => taps.onClaim(entry), reward.name)}
        >
          {first.mission && friends && <LightUpProgressBar title="邀请进度" {...first.progress} />}
        </PrizeBlock>
        {step && (
          <PrizeBlock
            {...offerOf(step)}
            badge={pillOf(chances > 0 ? DRAW : NOT_YET, draw, '，邀请奖励')}
          >
            {friends && <LightUpProgressBar title="邀请进度" {...stepProgress(step, count)} />}
            <Text style={styles.text}>
              可抽 <Text style={{ fontWeight: 'bold', color: accent }}>{chances}</Text> 次
            </Text>
          </PrizeBlock>
        )}
        <CampaignPill label="邀请好友" size="large" onPress={taps.onInvite} />
        <View style={styles.code}>
          <Text style={styles.text}>我的邀请码：{code}</Text>
          {!!code && (
            <CampaignPill label="复制" tone="outline" size="small" onPress={() => copyText(code)} />
          )}
        </View>
        {won.map((prize, at) => (
          <WonPrizeCell key={at} prize={prize} onPress={() => taps.onCollect(prize)} />
        ))}
      </Panel>
      {friends && <InviteRecordList friends={friends} />}
    </>
  );
}

/**
 * Shows a prize already won, with the picture the server names for it.
 */
function WonPrizeCell({ prize, onPress }: { prize: Prize; onPress: () => Done }) {
  // Both conditions must hold for a claim; a prize that does not pass as a gift reads as collected
  // whatever its state.
  const badge = startsWithGift([prize]) && isUncollected(prize) ? CLAIM : COLLECTED;
  const { imgUrl, prizeName } = prize;
  return <PrizeBlock picture={imgUrl} name={prizeName} badge={pillOf(badge, onPress, prizeName)} />;
}

const styles = StyleSheet.create({
  text: { fontSize: s(13) },
  code: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s(10) },
});
