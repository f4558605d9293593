/*
 * Describes the badge campaign for `LandmarkScreen`, which loads the data, applies the rule and
 * runs the actions. The parts here only draw: `Prizes` the rider's entries, `Places` the missions
 * to light, and `Dialogs` what an action has led to. Taps go back through `onClaim`, `onLight` and
 * `onTake`. The campaign has a single group code, so prizes and places are drawn from the same
 * group.
 */
import type { Mission, OfflineTakeCode } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { TakeStatus } from '@/missions/codes';
import { entryOf, missionById, settingsOf } from '@/missions/groups';
import { giftsLeft, noticeOfText } from '@/missions/pickUp';
import { GiftStock } from '@/missions/PickUpContent';
import { s } from '@/utils/scaleSize';

import { DialogText } from '../../kit/dialogs/CampaignDialog';
import { LitUpPrizeModal } from '../../kit/dialogs/LitUpPrizeModal';
import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { missionsOf, runStatusOf } from '../../kit/groupView';
import { Grid } from '../../kit/looks/Grid';
import { Panel } from '../../kit/looks/Panel';
import type { CampaignPillProps } from '../../kit/looks/CampaignPill';
import { CLAIM, entryBadge, pillOf, type Badge } from '../../kit/missions/badges';
import { MissionCard } from '../../kit/missions/MissionCard';
import { MissionPrizeGrid, type PrizeCell } from '../../kit/missions/MissionPrizeCell';
import { packagedPlace } from '../packagedPlace';
import { themes } from '../themes';

import { DrawLine } from './DrawLine';
import { awaitsLight, badgeRule, isSpecial } from './evaluation';
import type { DialogsProps, LandmarkCampaign, PlacesProps, PrizesProps } from './LandmarkCampaign';
import { LandmarkScreen } from './LandmarkScreen';
import { PER_ROW, plainIcon, shownEntries } from './prizeCells';

/**
 * Recognised by identity in `Prizes`, so it must stay one shared object; an equal copy would be
 * taken for a claim that can be made.
 */
const NONE_LEFT: Badge = { ...CLAIM, tone: 'grey' };

/**
 * The cells come from the rider's entries, not from the group's missions, so each mission's name
 * is looked up by its id. An entry without a prize gets the bag picture.
 */
function Prizes({ group, status, onClaim }: PrizesProps) {
  const cells = shownEntries(status).map((entry): PrizeCell => {
    const prize = entry.prizeVoList?.[0];
    const badge = entryBadge(entry, NONE_LEFT);
    // A grey claim only tells that the prizes are gone and sends nothing.
    const tap = () => (badge === NONE_LEFT ? toastUtil.fail('奖励已发完') : onClaim(entry));
    return {
      id: entry.missionId,
      isLit: runStatusOf(entry) !== 0,
      picture: prize ? plainIcon(prize.prizeType) : imgs.eighthBridges.fudai_box,
      badge: badge && pillOf(badge, tap, missionById(group, entry.missionId)?.missionName),
    };
  });
  const { prizeDesc, endTakeDesc } = settingsOf<{ prizeDesc: string; endTakeDesc: string }>(group);
  // The group's own run state decides on the draw, not that of a single entry.
  const takesPart = runStatusOf(status) !== 0;
  return (
    <Panel title="您当前已获得的奖">
      <MissionPrizeGrid cells={cells} perRow={PER_ROW} />
      <DrawLine
        title={prizeDesc}
        takesPart={takesPart}
        text={takesPart ? '参与成功，抽奖结果请等待官方通知' : '不符合条件'}
      />
      <DialogText small>{endTakeDesc}</DialogText>
    </Panel>
  );
}

/**
 * The ordinary missions come in reverse order, then the special ones in their own. Of 1, 2, 3 and
 * 4 with 3 special, the grid shows 4, 2, 1, 3.
 */
function Places({ group, status, mayLight, onLight }: PlacesProps) {
  function card(mission: Mission) {
    const name = mission.missionName ?? '';
    const isLit = runStatusOf(entryOf(status, mission.missionId)) !== 0;
    // The operator may word the button for each mission. The place's name is added for `name`,
    // since the label alone would be the same on many cards.
    const label = settingsOf<{ btnDesc: string }>(mission).btnDesc || '点亮';
    const control: CampaignPillProps = {
      label,
      name: `${label}${name}`,
      tone: mayLight(mission) ? 'filled' : 'grey',
      // Also set while the pill is grey: `LandmarkScreen` asks the rule again on a tap and answers
      // with a toast if it says no.
      onPress: () => onLight(mission),
    };
    return (
      <MissionCard
        key={mission.missionId}
        name={name}
        picture={packagedPlace(imgs.janHalf, mission.missionId, isLit)}
        isLit={isLit}
        tag={isSpecial(mission) ? '隐藏款' : undefined}
        control={awaitsLight(status, mission) ? control : undefined}
      />
    );
  }
  const missions = missionsOf(group);
  // `filter` has made a new array, so `reverse` leaves the loaded list alone.
  const ordinary = missions.filter((one) => !isSpecial(one)).reverse();
  return (
    <Panel title="点亮徽章">
      <Grid perRow={2}>{[...ordinary, ...missions.filter(isSpecial)].map(card)}</Grid>
    </Panel>
  );
}

/** Here a code without a `takeStatus` is a good one. */
function noticeOf(code: OfflineTakeCode): string | undefined {
  // A missing status, 0 and a text that is no number all go on to `noticeOfText`. Of the others,
  // collected and none left have their own words, and the rest ask for another try.
  const { takeStatus } = code;
  if (!Number(takeStatus)) return noticeOfText(code);
  if (sameCode(takeStatus, TakeStatus.collected)) return '奖励已领取';
  return sameCode(takeStatus, TakeStatus.noneLeft) ? '奖励已发完' : '请重试';
}

/**
 * Needs a waiting prize and a count above 0. A missing count becomes NaN, which is not above 0, so
 * no stock is shown.
 */
const stockOf = (code: OfflineTakeCode) =>
  sameCode(code.takeStatus, TakeStatus.waiting) && Number(giftsLeft(code)) > 0 ? (
    <GiftStock code={code} timeForm="YYYY年MM月DD日 HH:mm:ss" wording={['还剩 ', '元宵福袋']} />
  ) : null;

/**
 * Each `kind` narrows the dialog to its own fields. Only a light-up can lead on to a take, so
 * `onTake` goes nowhere else.
 */
function Dialogs({ dialog, onTake, onClose }: DialogsProps) {
  switch (dialog.kind) {
    // The picture is asked for as lit outright, as the loaded status may still be the one from
    // before the light-up.
    case 'litUp':
      return (
        <LitUpPrizeModal
          mission={dialog.mission}
          picture={packagedPlace(imgs.janHalf, dialog.mission.missionId, true)}
          title={`您已点亮${dialog.name}`}
          greeting=""
          iconOf={plainIcon}
          onTake={onTake}
          onClose={onClose}
        />
      );
    case 'reward':
      return (
        <PrizeRewardModal
          prize={dialog.prize}
          iconOf={plainIcon}
          closeMark={false}
          onClose={onClose}
        />
      );
    case 'code':
      return (
        <OfflinePrizeCodeModal
          code={dialog.code}
          title={`您已点亮了${dialog.name}`}
          size={s(100)}
          noticeOf={noticeOf}
          footer={stockOf(dialog.code)}
          closeMark={false}
          onClose={onClose}
        />
      );
  }
}

/**
 * With a `reach` of 0, a place that names none is reached only at no distance from its point. Left
 * out, such a place could not be reached at all.
 */
const badges: LandmarkCampaign = {
  theme: themes.janHalf,
  scene: imgs.janHalf.dbj,
  groupCodes: [8],
  reach: 0,
  rule: badgeRule,
  Prizes,
  Places,
  Dialogs,
};

export const JanHalf = () => <LandmarkScreen campaign={badges} />;
