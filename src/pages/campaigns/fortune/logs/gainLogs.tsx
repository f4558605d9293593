/*
 * Shows three logs: invited friends, gains of luck points and changes of cards. Each page hands
 * LogPage its loader and a row, while logEntries supplies the data and the texts. The luck log
 * alone holds state, the chosen tab, which narrows the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { FriendRow } from '../../kit/logs/FriendRow';
import { LogPage, LogTime } from '../../kit/logs/LogPage';
import { Accent } from '../../kit/looks/Accent';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { texts } from '../../kit/looks/texts';
import { cardKindOf } from '../cardKinds';
import { FuCard } from '../FuCard';
import { theme } from '../theme';

import {
  fortuneGain,
  fortuneTabs,
  getCardChanges,
  getInvitationList,
  getLogList,
  signed,
} from './logEntries';

/** The server lists only friends who have registered: the two figures are one. */
const FriendCounts = ({ count }: { count: number }) => (
  <>
    <View style={styles.counts}>
      {['已邀请', '已注册'].map((label) => (
        <View key={label} style={styles.figure} accessible>
          <Text style={[texts.figure, styles.white]}>{count}</Text>
          <Text style={[texts.plain, styles.white]}>{label}</Text>
        </View>
      ))}
    </View>
    <Text style={texts.strong} role="heading">
      邀请记录
    </Text>
  </>
);

/**
 * The count is the length of the loaded list, so three friends show as 3 under both labels.
 */
export const ErliuInvitationDetailsPage = () => (
  <LogPage
    theme={theme}
    title="邀请好友"
    load={getInvitationList}
    emptyText="暂无邀请记录"
    head={(friends) => <FriendCounts count={friends.length} />}
    row={(friend) => <FriendRow friend={friend} badge="已注册" />}
  />
);

export function ErliuLuckyDetailsPage() {
  // An index into fortuneTabs, whose order is also that of the titles. Both must come from the
  // same list, or a tab would filter by another one's mission.
  const [selTab, select] = useState(0);
  // A tab without a missionId leaves this undefined, and then every entry is kept. Switching tabs
  // changes only the filter; the loader stays the same function.
  const wanted = fortuneTabs[selTab]?.missionId;
  return (
    <LogPage
      theme={theme}
      title="福气值明细"
      load={getLogList}
      keeps={({ missionId }) => !wanted || sameCode(missionId, wanted)}
      emptyText="暂无明细"
      head={() => (
        <Tabs
          titles={fortuneTabs.map(({ title }) => title)}
          selected={selTab}
          onSelect={select}
          tint={theme.accent}
          style={styles.tabs}
        />
      )}
      row={(entry) => {
        // Unreadable customData still gives a row, with a gain of +0; {"litP":50} gives +50.
        const { text, gain } = fortuneGain(entry);
        return (
          <>
            <SquarePicture picture={imgs.erliuYearAct.cc_fs} size={s(36)} />
            <View style={texts.fill}>
              <Text style={texts.strong}>{text}</Text>
              <LogTime time={entry.finishTime} />
            </View>
            <View style={styles.figure} accessible>
              <Accent>{gain}</Accent>
              <Text style={texts.note}>福气值</Text>
            </View>
          </>
        );
      }}
    />
  );
}

/**
 * A code outside the table, such as 71-09, is shown with the first kind's picture and name. The
 * picture is lit by default, also where cards were taken away. The sign tells the direction: '2'
 * reads as +2, -1 stays -1 and 0 has no sign.
 */
export const ErliuFuCardDetailsPage = () => (
  <LogPage
    theme={theme}
    title="获取明细"
    load={getCardChanges}
    emptyText="暂无获取记录"
    row={({ missionGpCode, des, createTime, points }) => (
      <>
        <FuCard kind={cardKindOf(missionGpCode)} width={s(40)} />
        <View style={texts.fill}>
          <Text style={texts.strong}>{cardKindOf(missionGpCode).name}</Text>
          <Text style={texts.note}>{des}</Text>
          <LogTime time={createTime} />
        </View>
        <Accent>{signed(points ?? '')}</Accent>
      </>
    )}
  />
);

/**
 * The figure style serves both the friend counts and the luck gains, so a change to it shows on
 * two pages. The white text relies on the accent colour that counts puts behind it.
 */
const styles = StyleSheet.create({
  counts: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    padding: s(18),
    borderRadius: s(10),
    backgroundColor: theme.accent,
  },
  figure: { alignItems: 'center', gap: s(2) },
  white: { color: colors.surface },
  tabs: { borderRadius: s(10), backgroundColor: colors.surface },
});
