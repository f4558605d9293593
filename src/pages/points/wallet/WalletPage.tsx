/*
 * Puts the tab together from the observed `Wallet` state and hands its parts to the cards. Taps go
 * back through the wallet's loaders, `useSignIn`, `useDayTask` and the rules sheet, and their
 * results return as new state. `tasks` chooses the placeholder and decides whether most task cards
 * show, while the balance, the counts and the banner do not depend on it. The dialogs stand
 * outside the scroll view, beside the hotline.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { getMissionGroup } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenFocus } from '@/app/useScreenFocus';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { ShareImageModal } from '@/components/ShareImageModal';
import { SignInPrizeModal } from '@/components/SignInPrizeModal';
import { Text } from '@/components/Text';
import { prizeTiles } from '@/missions/takePrize';
import { AdvertisingSpaceID } from '@/utils/enums';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { ClosableBanner } from '../parts/ClosableBanner';
import { looks } from '../parts/looks';
import { OpeningAdvert } from '../parts/OpeningAdvert';
import { useRulesSheet } from '../parts/useRulesSheet';

import { BalanceCard } from './BalanceCard';
import { CountsBar } from './CountsBar';
import { DayTaskCard } from './DayTaskCard';
import { GoddessDayCard, HistoryRow, MallCard } from './linkCards';
import { Hotline } from './Hotline';
import { SignInCard } from './SignInCard';
import { TaskLoadingView, TasksMissing } from './taskPlaceholders';
import { dayTaskEntry, useDayTask } from './useDayTask';
import { useSignIn } from './useSignIn';
import { useWallet } from './useWallet';
import { GroupCode } from './Wallet';

/**
 * A failed call gives undefined, and a success without a description gives an empty text, so the
 * caller can tell the two apart.
 */
async function loadGroupRules(groupCode: number): Promise<string | undefined> {
  const answer = await successOf(getMissionGroup({ groupCode }));
  return answer && (answer.data?.groupRoleDesc ?? '');
}

/** The "vuv" tab: money, points, and the ways to earn and spend them. */
export function WalletPage({ isSelected }: { isSelected: boolean }) {
  const wallet = useWallet(isSelected);
  const state = useObserved(wallet);
  // Both are needed, since the screen can have focus while another tab is selected. The hook
  // stands before `&&` so that it runs on every render; behind it, the order of hooks would change
  // with `isSelected`.
  const inView = useScreenFocus() && isSelected;
  const { show: showRules, sheet: rulesSheet } = useRulesSheet(inView);
  // Works in two steps: `rulesOf(code)` only builds the handler, which makes it fit for use in the
  // JSX below, and the rules load when that handler is called.
  const rulesOf = (groupCode: number) => () => showRules(() => loadGroupRules(groupCode));
  const { signIn, dialogs: signInDialogs } = useSignIn(wallet);
  // Takes the wallet itself and not `state`, because it reads `current()` at the moment of the
  // tap.
  const task = useDayTask(wallet, inView);
  const [isSharing, setIsSharing] = useState(false);

  // The sign-in card hangs on the name of its group alone and not on `hasTasks`, so it stays
  // during a retry. `refresh` and the end of a session empty the group and so remove it.
  const { tasks, dayTask, goddessDay, signInGroup } = state;
  // A failure counts as well, because the wallet keeps its last groups and goods. The cards then
  // stand below the notice with its retry button.
  const hasTasks = tasks === 'loaded' || tasks === 'failed';
  // Without a placement this is falsy however many missions the group has; with one, only the
  // first mission is shown.
  const dayMission = state.videoPlacement && dayTask.missionList?.[0];
  // Loads by `reloadAll` and not by `refresh`, so the cards stay in place without the loading
  // view, and the one-second block does not hold it back.
  const closeShare = () => {
    setIsSharing(false);
    void wallet.reloadAll();
  };

  return (
    <View style={looks.page}>
      <MyHeader
        title="vuv"
        leftView={null}
        rightView={hasTasks && <ShareButton onPress={() => setIsSharing(true)} />}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        <BalanceCard money={state.money} />
        <CountsBar {...state} />
        <ClosableBanner locationId={AdvertisingSpaceID.cxbBanner} height={80} />
        {tasks === 'loading' && <TaskLoadingView />}
        {tasks === 'failed' && (
          <TasksMissing why="任务加载失败" wayOut="重新加载" onPress={wallet.retry} />
        )}
        {tasks === 'guest' && (
          <TasksMissing
            why="请先登录"
            wayOut="立即登录"
            onPress={() => routerHelper.navigate('LoginPage')}
          />
        )}
        {hasTasks && dayMission && (
          <DayTaskCard
            title={dayTask.groupName ?? ''}
            mission={dayMission}
            entry={dayTaskEntry(state)}
            hasStatus={!!state.dayTaskStatus}
            onRules={rulesOf(GroupCode.dayTask)}
            onAct={task.act}
          />
        )}
        {hasTasks && !!goddessDay.groupName && (
          <GoddessDayCard group={goddessDay} onRules={rulesOf(GroupCode.goddessDay)} />
        )}
        {!!signInGroup.groupName && (
          <SignInCard
            group={signInGroup}
            signIns={state.signIns}
            onReload={wallet.loadSignIns}
            onRules={rulesOf(GroupCode.signIn)}
            onSignIn={signIn}
          />
        )}
        {hasTasks && <MallCard goods={state.goods} onRules={rulesOf(GroupCode.mallRules)} />}
        {hasTasks && <HistoryRow />}
      </ScrollView>
      <Hotline />
      {rulesSheet}
      {signInDialogs}
      <SignInPrizeModal
        modalVisible={!!task.prizes}
        closeFun={task.closePrizes}
        congratulations
        {...prizeTiles(task.prizes)}
      />
      {isSharing && <ShareImageModal shareVisible closeShare={closeShare} />}
      <OpeningAdvert locationId={AdvertisingSpaceID.cxbModel} />
    </View>
  );
}

/**
 * A `const` may stand below its user here, because `WalletPage` reads it while rendering, after
 * the module has run. Use at module level above this line would throw.
 */
const ShareButton = ({ onPress }: { onPress: () => void }) => (
  <Button label="分享" onPress={onPress} style={styles.share}>
    <Text style={[looks.text, looks.accent]}>分享</Text>
    <Mark source={imgs.TicketGet.share} width={s(18)} />
  </Button>
);

const styles = StyleSheet.create({
  share: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(15),
  },
  /** The last row can be scrolled clear of the hotline's button. */
  cards: { gap: s(10), paddingHorizontal: s(15), paddingBottom: s(120) },
});
