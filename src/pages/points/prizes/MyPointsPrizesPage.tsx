/*
 * Lists the rider's points prizes as cards and lets each be collected. The list comes from
 * loadPrizes; a tap on a card's badge goes to Collecting, whose observed state in turn opens one
 * of the two dialogs. Closing a dialog goes back through Collecting, which clears that state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { UserMissionStatus } from '@/api/missionRecords';
import { useReload } from '@/app/useReload';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Pill, PillButton } from '@/components/Pill';
import { SignInPrizeModal } from '@/components/SignInPrizeModal';
import { Text } from '@/components/Text';
import { prizeTiles } from '@/missions/takePrize';
import { formatTime } from '@/utils/formatTime';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { LabelledTime } from '../parts/LabelledTime';
import { looks } from '../parts/looks';
import { Thumbnail } from '../parts/Thumbnail';

import { badgeOf, Collecting, loadPrizes } from './Collecting';
import { PrizeTakeCodeModal } from './PrizeTakeCodeModal';

export function MyPointsPrizesPage() {
  const prizes = useLoad(loadPrizes);
  // Gets the list's own reload, so that taking a prize or closing a pick-up code brings the cards
  // up to date.
  const collecting = useCloseable(() => new Collecting(prizes.reload));
  const { taken, pickUp } = useObserved(collecting);
  useReload(prizes.reload, { needsLogin: true });

  // Cards are keyed by userMissionId, or by position where it is missing: the third card would be
  // "at 2". The dialog for taken prizes stays mounted and is switched by modalVisible, while the
  // pick-up dialog exists only as long as there is a code.
  return (
    <View style={looks.page}>
      <MyHeader title="我的奖品" />
      <Loaded of={prizes} none="您还没有奖品">
        {(entries) => (
          <ScrollView contentContainerStyle={looks.cards} role="list">
            {entries.map((entry, at) => (
              <PrizeCard
                key={entry.userMissionId ?? `at ${at}`}
                entry={entry}
                onCollect={() => collecting.collect(entry)}
              />
            ))}
          </ScrollView>
        )}
      </Loaded>
      <SignInPrizeModal
        modalVisible={!!taken}
        closeFun={collecting.closeTaken}
        congratulations
        {...prizeTiles(taken)}
      />
      {pickUp && <PrizeTakeCodeModal {...pickUp} onClose={collecting.closePickUp} />}
    </View>
  );
}

/**
 * Shared by the card and its badge; the card only passes onCollect on.
 */
interface CardProps {
  entry: UserMissionStatus;
  onCollect: () => Promise<void>;
}

/**
 * Shows the entry's first prize alone, the same one that badgeOf and collect go by. An entry
 * without prizes still gets its card, with the name left blank.
 */
function PrizeCard({ entry, onCollect }: CardProps) {
  const prize = entry.prizeVoList?.[0];
  return (
    <View style={[looks.card, looks.row]} role="listitem">
      <Thumbnail address={prize?.imgUrl} />
      <View style={looks.lines}>
        <Text style={looks.name}>{prize?.prizeName}</Text>
        <LabelledTime
          label="获得时间："
          time={formatTime(entry.finishTime, 'YYYY/MM/DD HH:mm:ss')}
          style={looks.note}
        />
        <View style={styles.badge}>
          <PrizeActionBadge entry={entry} onCollect={onCollect} />
        </View>
      </View>
    </View>
  );
}

/**
 * The wording decides the form: this text must match the one in badgeOf to the letter, or prizes
 * waiting to be taken would show a plain pill that cannot be tapped. Without a text nothing is
 * drawn.
 */
function PrizeActionBadge({ entry, onCollect }: CardProps) {
  const text = badgeOf(entry);
  if (text === '去领取') return <PillButton text={text} onPress={onCollect} />;
  return text && <Pill text={text} tone="dark" />;
}

/**
 * The badge is at least 44 high for the finger, but the margins of -6 above and below let it take
 * only 44 - 12 = 32 in the card. The minimum also keeps that room where there is no badge.
 */
const styles = StyleSheet.create({
  badge: {
    minHeight: s(44),
    marginVertical: -s(6),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
