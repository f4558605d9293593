/*
 * Lists the friends who accepted a goddess-day invitation, with the shared log page doing the
 * loading through `getInviteFriendList`.
 */
import { FriendRow } from '../kit/logs/FriendRow';
import { LogPage } from '../kit/logs/LogPage';

import { getInviteFriendList } from './GoddessFeed';
import { theme } from './theme';

export const ErliuGoddessInvitePage = () => (
  <LogPage
    theme={theme}
    title="邀请好友"
    load={getInviteFriendList}
    emptyText="暂无邀请记录"
    row={(friend) => <FriendRow friend={friend} badge="邀请成功" />}
  />
);
