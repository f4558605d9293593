/*
 * Lays out the rewards of the warm winter campaign: three surprise tiles, a lottery, a collection
 * of pictures and the grand prize of the group. For each it finds the user's entry, asks
 * `rewards.ts` for a button, and turns that into the props of a pill. A press passes the button's
 * `act` to `run`, and the page supplies `justDone` and shows any dialog that results. Missions are
 * told apart by their place in the list alone, so a change of order on the server changes which
 * reward is treated as which.
 */
import { Fragment } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { entryOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../kit/groupView';
import { Accent } from '../kit/looks/Accent';
import { Panel } from '../kit/looks/Panel';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../kit/looks/CampaignPill';
import { texts } from '../kit/looks/texts';
import { Tiles } from '../kit/looks/Tiles';
import { PrizeBlock } from '../kit/missions/PrizeBlock';

import {
  collectionButton,
  lotteryButton,
  surpriseButton,
  surpriseName,
  type RewardButton,
} from './rewards';

interface Props extends GroupWithStatus {
  /**
   * Gets the act itself, not its result, so the page can call it with its own `justDone`.
   */
  run: (act: NonNullable<RewardButton['act']>) => Promise<void>;
}

/** The rewards of the first five missions, by their place in the list, and that of the group. */
export function RewardZone({ group, status, run }: Props) {
  const screen = useScreenLife();
  const missions = missionsOf(group);
  // Index 3 is the lottery and index 4 the collection. With a shorter list they are undefined and
  // their blocks are left out, though the headings stay.
  const [lottery, collection] = missions.slice(3);
  // The chance belongs to the fourth mission, the grand prize to the group as a whole.
  const [chance, grandPrize] = [lottery?.missionPrizes?.[0], group.groupPrizes?.[0]];
  const lotteryEntry = entryOf(status, lottery?.missionId);

  // No button gives no pill, and a button without `act` gives a grey pill that does nothing.
  // Otherwise `of` is added to the spoken name, as in "去领取，奖励1", because several pills on the page
  // share a label.
  const pillOf = (
    button: RewardButton | undefined,
    of?: string | null,
  ): CampaignPillProps | undefined => {
    if (!button) return undefined;
    const { label, act } = button;
    return act
      ? { label, name: `${label}，${of ?? ''}`, onPress: () => run(act) }
      : { label, tone: 'grey' };
  };
  // Borrows the parameters of `pillOf`, so the two can't drift apart. `PrizeBlock` wants bare
  // props and uses `pillOf` directly; the tiles need a finished element and use this.
  const pill = (...about: Parameters<typeof pillOf>) => {
    const props = pillOf(...about);
    // Three stand side by side, and each must hold its words in the large font.
    return props && <CampaignPill size="small" {...props} />;
  };
  const openHall = () => screen.leave(() => routerHelper.navigate('CollectionHallPage'));
  // One button is made for the whole collection and repeated under each picture, so pressing any
  // of them does the same thing.
  const toHall =
    collection && collectionButton(collection, entryOf(status, collection.missionId), openHall);

  // `lotteryButton` is used twice: with the fourth mission's entry and id, and with the group's
  // status and no id. The second makes it the group's draw. In both cases a missing button leaves
  // the block without a badge.
  return (
    <Panel title="奖励专区">
      <Tiles>
        {missions.slice(0, 3).map((mission, at) => {
          // Undefined when the user has no record of the mission; the tile then shows its prize
          // name and no pill.
          const entry = entryOf(status, mission.missionId);
          return (
            <Fragment key={mission.missionId}>
              <Accent>奖励{at + 1}</Accent>
              <SquarePicture picture={imgs.eighthBridges.box_icon} size={s(40)} />
              <Text style={[texts.plain, texts.centred]}>{surpriseName(mission, entry)}</Text>
              {pill(surpriseButton(mission, entry), `奖励${at + 1}`)}
            </Fragment>
          );
        })}
      </Tiles>
      <Accent>奖励4</Accent>
      {lottery && (
        <PrizeBlock
          picture={chance?.imgUrl}
          name={chance?.prizeName}
          badge={pillOf(lotteryButton(lotteryEntry, lotteryEntry?.missionId), '奖励4')}
        />
      )}
      <Accent>奖励5</Accent>
      {collection && (
        <Tiles>
          {collection.missionPrizes?.map(({ imgUrl, prizeName }, at) => (
            <Fragment key={at}>
              <SquarePicture picture={imgUrl} size={s(64)} />
              {pill(toHall, prizeName)}
            </Fragment>
          ))}
        </Tiles>
      )}
      {grandPrize && (
        <PrizeBlock
          picture={grandPrize.imgUrl}
          name={grandPrize.prizeName}
          badge={pillOf(lotteryButton(status), grandPrize.prizeName)}
        />
      )}
    </Panel>
  );
}
