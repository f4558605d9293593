import { View } from 'react-native';

import type { InvitedFriend } from '@/api/invitations';
import { Text } from '@/components/Text';

import { Pill } from '../looks/Pill';
import { texts } from '../looks/texts';

import { LogTime } from './LogPage';

export const FriendRow = ({ friend, badge }: { friend: InvitedFriend; badge: string }) => (
  <>
    <View style={texts.fill}>
      <Text style={texts.strong}>{friend.invUserPhone}</Text>
      <LogTime time={friend.createTime} />
    </View>
    <Pill label={badge} tone="outline" size="small" />
  </>
);
