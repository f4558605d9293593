/*
 * Draws a card for each of a few missions, found in the group by their codes and paired with the
 * rider's entries. The cards share the layout of Card and differ in what goes into it and in the
 * function that picks their button. That choice rests on the run status of the rider's entry or,
 * for the lottery, on that of the whole group. ActionButton receives the button together with
 * `act` and the entry or status that the action will read.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { customDataOf, entryOf, missionByCode, picturesOf, settingsOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { s } from '@/utils/scaleSize';

import { ActionButton } from './ActionButton';
import {
  areRidesMoot,
  lotteryButton,
  stationButton,
  ticketButton,
  timedButton,
} from './missionButtons';
import { RideCountProgress } from './RideCountProgress';
import type { Act } from './useMissionActions';

/**
 * Mission and entry may each be absent, when the group has no such mission or the rider no entry
 * for it. The cards read both with `?.` and so still draw.
 */
interface Task {
  mission?: Mission;
  entry?: UserMissionStatus;
  act: Act;
}

/**
 * The type argument only states what the settings should hold and checks nothing at run time. That
 * is why titleOf still turns the title into a string and RideCountProgress converts the total
 * itself.
 */
const settings = (mission?: Mission) => settingsOf<{ title: string; fSize: Numeric }>(mission);
const titleOf = (mission?: Mission) => String(settings(mission).title ?? '');

/** The four missions that hang on the pass. */
export function MissionCards({ group, status, act }: GroupWithStatus & { act: Act }) {
  // Gathers the props that the cards have in common, ready to be spread. Without a mission, the
  // entry is looked up with an undefined id.
  const task = (code: string): Task => {
    const mission = missionByCode(group, code);
    return { mission, entry: entryOf(status, mission?.missionId), act };
  };
  // Looked up before the JSX because this card depends on its entry: without one it is left out,
  // while the other three cards are drawn in any case.
  const timed = task('stationPrizeTime');
  return (
    <>
      <TicketTask {...task('ticketHas')} />
      <LotteryTask {...task('ticketUseCount')} group={group} status={status} />
      <PrizeTask {...task('stationPrize')} buttonOf={stationButton} />
      {timed.entry && <PrizeTask {...timed} buttonOf={timedButton} />}
    </>
  );
}

interface CardProps {
  mission?: Mission;
  lines: string[];
  button: ReactNode;
  children?: ReactNode;
}

/**
 * The button stands beside the texts and the children go below both. Lines are keyed by their
 * index, since two of them may have the same text.
 */
const Card = ({ mission, lines, button, children }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.texts}>
        {!!mission?.missionName && (
          <Text style={styles.name} role="heading">
            {mission.missionName}
          </Text>
        )}
        {lines.map((line, at) => (
          <Text key={at} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
      {button}
    </View>
    {children}
  </View>
);

/**
 * A '#' in the title marks a line break: 'a#b' gives two lines, a title without '#' gives one, and
 * a missing title gives a single empty line.
 */
const TicketTask = ({ mission, entry, act }: Task) => (
  <Card
    mission={mission}
    lines={titleOf(mission).split('#')}
    button={<ActionButton button={ticketButton(entry?.runStatus)} entry={entry} act={act} />}
  />
);

/**
 * Works with two statuses. The button follows the group and passes `status` as its entry, because
 * the draw needs the group's code and prizes; the ride count comes from the rider's own entry for
 * this mission.
 */
function LotteryTask({ mission, entry, act, group, status }: Task & GroupWithStatus) {
  // Just the first prize of the group is looked at. If it or its raffle list is missing, the list
  // is empty and the row of tiles is not drawn.
  const prizes = group.groupPrizes?.[0]?.raffleDetail ?? [];
  // Turns the hint and the progress bar grey together. With the group at 1 and the rides at 0 they
  // are grey; with both at 0 the rides still count and they stay red.
  const isMoot = areRidesMoot(status.runStatus, entry?.runStatus);
  return (
    <Card
      mission={mission}
      lines={[titleOf(mission)]}
      button={<ActionButton button={lotteryButton(status.runStatus)} entry={status} act={act} />}
    >
      {prizes.length > 0 && (
        <ScrollView horizontal contentContainerStyle={styles.tiles}>
          {prizes.map(({ prizeId, imgUrl, prizeName }, at) => (
            <View key={prizeId ?? at} style={styles.tile}>
              <RemoteImage source={imgUrl} style={styles.prize} />
              <Text style={styles.prizeName}>{prizeName}</Text>
            </View>
          ))}
        </ScrollView>
      )}
      <View style={[styles.hint, isMoot && styles.mootHint]}>
        <Text style={[styles.hintText, isMoot && styles.mootText]}>
          澈港公交APP乘坐3次指定车辆也可参与
        </Text>
        {mission && (
          <RideCountProgress
            num={customDataOf<{ usedCount: Numeric }>(entry).usedCount}
            total={settings(mission).fSize}
            isDisable={isMoot}
          />
        )}
      </View>
    </Card>
  );
}

/**
 * Serves two missions, which differ in `buttonOf`: at status 2 stationButton opens the hall, while
 * timedButton picks the prize up. An unknown status gives no button.
 */
function PrizeTask({ mission, entry, act, buttonOf }: Task & { buttonOf: typeof stationButton }) {
  // Takes the first picture; with an empty list `uri` is undefined and no picture is drawn.
  const [uri] = picturesOf(mission);
  const button = buttonOf(entry?.runStatus);
  return (
    <Card
      mission={mission}
      lines={[titleOf(mission)]}
      button={<ActionButton button={button} of={mission?.missionName} entry={entry} act={act} />}
    >
      {!!uri && <RemoteImage source={uri} style={styles.picture} contentFit="contain" />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: s(10), padding: s(12), borderRadius: s(10), backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  texts: { flex: 1, gap: s(2) },
  name: { fontSize: s(16), fontWeight: 'bold' },
  line: { fontSize: s(13), color: colors.secondaryText },
  tiles: { flexGrow: 1, justifyContent: 'space-around' },
  tile: { width: s(92), alignItems: 'center', gap: s(4) },
  prize: { width: s(64), height: s(64), borderRadius: s(8) },
  prizeName: { fontSize: s(12), textAlign: 'center' },
  hint: { gap: s(6), padding: s(10), borderRadius: s(8), backgroundColor: '#fdf3f3' },
  mootHint: { backgroundColor: colors.background },
  hintText: { fontSize: s(12), color: colors.primary },
  mootText: { color: colors.faintText },
  picture: { height: s(110) },
});
