/*
 * Gives a friend's phone number above the time, and a badge that cannot be tapped; being a
 * fragment, it leaves the side-by-side layout to the card around it.
 */
import { View } from 'react-native';

import type { InvitedFriend } from '@/api/invitations';
import { Text } from '@/components/Text';

import { CampaignPill } from '../looks/CampaignPill';
import { texts } from '../looks/texts';

import { LogTime } from './LogPage';

export const FriendRow = ({ friend, badge }: { friend: InvitedFriend; badge: string }) => (
  <>
    <View style={texts.fill}>
      <Text style={texts.strong}>{friend.invUserPhone}</Text>
      <LogTime time={friend.createTime} />
    </View>
    <CampaignPill label={badge} tone="outline" size="small" />
  </>
);
