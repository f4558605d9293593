/*
 * Describes the landmark campaign for `LandmarkScreen`, which does the loading and runs the
 * actions. Two groups take part: `Prizes` draws the first one's tasks and `Places` lights the
 * missions of the last. What a light-up or a claim gives comes back to `Dialogs` as a named
 * dialog.
 */
import type { Mission } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { entryOf } from '@/missions/groups';
import { noticeOfText } from '@/missions/pickUp';
import { s } from '@/utils/scaleSize';

import { MissionInfoModal } from '../../kit/dialogs/MissionInfoModal';
import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { entriesOf, missionsOf, runStatusOf } from '../../kit/groupView';
import { Grid } from '../../kit/looks/Grid';
import { Panel } from '../../kit/looks/Panel';
import { entryBadge, pillOf } from '../../kit/missions/badges';
import { MissionCard } from '../../kit/missions/MissionCard';
import { MissionPrizeGrid, type PrizeCell } from '../../kit/missions/MissionPrizeCell';
import { packagedPlace } from '../packagedPlace';
import { themes } from '../themes';

import { DrawLine } from './DrawLine';
import { awaitsLight, isSpecial, landmarkRule } from './evaluation';
import type { DialogsProps, LandmarkCampaign, PlacesProps, PrizesProps } from './LandmarkCampaign';
import { LandmarkScreen } from './LandmarkScreen';
import { PER_ROW, plainIcon, shownTasks } from './prizeCells';

/**
 * The cells come from the group's tasks, so a task is shown even before the rider has an entry for
 * it. Such a cell gets no badge, as there is nothing to claim with.
 */
function Prizes({ group, status, onClaim }: PrizesProps) {
  const cells = shownTasks(group).map(({ missionId, missionName, missionPrizes }): PrizeCell => {
    const entry = entryOf(status, missionId);
    const badge = entryBadge(entry, undefined);
    return {
      id: missionId,
      isLit: runStatusOf(entry) !== 0,
      picture: plainIcon(missionPrizes?.[0]?.prizeType),
      caption: missionName,
      badge: entry && badge && pillOf(badge, () => onClaim(entry), missionName),
    };
  });
  // The last entry of the list decides on the draw. It is found by position and not by id, so the
  // order of the entries matters.
  const takesPart = runStatusOf(entriesOf(status).at(-1)) >= 1;
  return (
    <Panel title="打卡公交352，好运惊喜伴您行">
      <MissionPrizeGrid cells={cells} perRow={PER_ROW} />
      <DrawLine
        takesPart={takesPart}
        text={takesPart ? '您已参与成功，抽奖结果请等待官方通知' : '暂不符合要求'}
      />
    </Panel>
  );
}

/**
 * Special missions stand above the grid as wide cards, in reverse order, and the others keep
 * theirs. Of 1, 2, 3 and 4 with 1 and 2 special, 2 and 1 come first, then the grid with 3 and 4.
 */
function Places({ group, status, mayLight, onLight }: PlacesProps) {
  function card(mission: Mission) {
    const name = mission.missionName ?? '';
    const isLit = runStatusOf(entryOf(status, mission.missionId)) !== 0;
    // Shown only while the mission waits for its light and the rule allows it. Otherwise the card
    // has no button at all, so a rider sees no reason for it.
    const control = { label: '点亮', name: `点亮${name}`, onPress: () => onLight(mission) };
    return (
      <MissionCard
        key={mission.missionId}
        name={name}
        picture={packagedPlace(imgs.newYear, mission.missionId, isLit)}
        isLit={isLit}
        isWide={isSpecial(mission)}
        control={awaitsLight(status, mission) && mayLight(mission) ? control : undefined}
      />
    );
  }
  // Both filters below make new arrays, so reversing one doesn't touch the loaded missions.
  const missions = missionsOf(group);
  return (
    <Panel title="点亮地标">
      {missions.filter(isSpecial).reverse().map(card)}
      <Grid perRow={2}>{missions.filter((one) => !isSpecial(one)).map(card)}</Grid>
    </Panel>
  );
}

/**
 * Leaves out `onTake`: a light-up is only announced here, and prizes are claimed from the cells of
 * `Prizes`.
 */
function Dialogs({ dialog, onClose }: DialogsProps) {
  const ways = { onClose, closeMark: false };
  switch (dialog.kind) {
    // Both the picture and the name have a stand-by, for a mission without a packaged picture or a
    // name. `||` also catches a name that is empty, which `??` would let through.
    case 'litUp':
      return (
        <MissionInfoModal
          {...ways}
          mission={dialog.mission}
          picture={
            packagedPlace(imgs.newYear, dialog.mission.missionId, true) ?? imgs.newYear.lit_31
          }
          title={`恭喜您点亮了${dialog.name || '澈港地标'}`}
        />
      );
    // The mission's name is read as something done, so it follows straight after 您已, with the
    // prize announced on a second line.
    case 'reward':
      return (
        <PrizeRewardModal
          {...ways}
          prize={dialog.prize}
          title={`您已${dialog.name}\n恭喜获得`}
          iconOf={plainIcon}
        />
      );
    // The notice depends on `noticeOfText` alone; the code's `takeStatus` is not looked at here.
    case 'code':
      return (
        <OfflinePrizeCodeModal
          {...ways}
          code={dialog.code}
          title={`您已${dialog.name}`}
          size={s(100)}
          noticeOf={noticeOfText}
          footer={null}
          filler="请到指定地址出示二维码领取"
        />
      );
  }
}

/**
 * No `reach` is set, so a place has to name its own to be reached. The order of the codes matters
 * if the groups are loaded in it, as the screen takes prizes from the first and places from the
 * last.
 */
const landmarks: LandmarkCampaign = {
  theme: themes.newYear,
  scene: imgs.newYear.dbj,
  groupCodes: [6, 7],
  rule: landmarkRule,
  Prizes,
  Places,
  Dialogs,
};

export const NewYearPage = () => <LandmarkScreen campaign={landmarks} />;
