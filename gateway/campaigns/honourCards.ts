/*
 * Assembles a rider's collection of cards: those won as picture prizes, one keepsake for the
 * owner, and unowned cards that point to campaigns. Every card starts from `cardOf` as not owned;
 * `owned` then adds a number and a date, while `leadingTo` adds a target and an end day.
 */
import dayjs from 'dayjs';

import type { HonourCard } from '../../src/api/missionRecords';
import type { CampaignTheme } from '../../src/pages/campaigns/kit/looks/CampaignTheme';
import type { GroupData, Visit } from '../missions/GroupData';
import { ledgerOf, PRIZE } from '../missions/Ledger';
import { serverTime } from '../missions/period';

import { cardPictures } from './artwork';
import { RUNNING } from './Campaign';
import { campaigns } from './campaigns';
import { modelAddress } from './cardModel';
import { pastThemes } from './pastGroups';

const cardOf = (key: string, emblem: string, theme: CampaignTheme) => ({
  name: `${theme.title}纪念卡`,
  acquire: '参与活动获得',
  hasCard: '0',
  cardImg: modelAddress(theme),
  ...cardPictures(key, emblem, theme),
});

type Card = ReturnType<typeof cardOf>;

/**
 * A campaign without an emblem yields an empty list here and so gets no card.
 */
const ofCampaigns = campaigns.flatMap(({ route, emblem, theme, groups }) =>
  emblem ? [{ route, groups, card: cardOf(route, emblem, theme) }] : [],
);
const missed = cardOf('autumn', 'moon-stars', pastThemes.autumn);
const keepsake = cardOf('summer', 'beach', pastThemes.summer);

const daysFrom = (now: number, days: number) => dayjs(now).add(days, 'day');

const leadingTo = (card: Card, name: string, end: dayjs.Dayjs): HonourCard => ({
  ...card,
  content: JSON.stringify({ name, endDay: end.format('YYYY-MM-DD') }),
});

/**
 * The spread comes first so that `hasCard` replaces the "0" from `cardOf`. Number 352 becomes
 * CG000352; a number of more than six digits is kept whole.
 */
const owned = (card: Card, number: number, time: number | dayjs.Dayjs): HonourCard => ({
  ...card,
  hasCard: '1',
  cardNo: `CG${String(number).padStart(6, '0')}`,
  insertTime: serverTime(time),
});

/** Each picture prize that the rider has taken, in the look of its campaign. */
function wonCards({ rider, riders }: Visit): HonourCard[] {
  // `filter` makes a new array, which lets the `reverse` below work in place without turning the
  // ledger itself around.
  const records = ledgerOf(riders).records.filter((record) => record.rider === rider);
  return records.reverse().flatMap(({ won, time, groupCode }) => {
    const isIts = (group: GroupData) => group.groupCode === groupCode;
    // A record whose group belongs to none of the listed campaigns takes the look of the keepsake.
    // The card's name comes from the prize in either case.
    const card = ofCampaigns.find(({ groups }) => groups.some(isIts))?.card ?? keepsake;
    return won
      .filter(({ prize, isIssued }) => isIssued && prize.prizeType === PRIZE.picture)
      .map(({ prize, userPrizeId }) =>
        owned({ ...card, name: prize.prizeName }, userPrizeId, time),
      );
  });
}

/** The cards of running campaigns are never won: they stay as the way in. */
export function honourCards(visit: Visit): HonourCard[] {
  const { rider, riders, now } = visit;
  return [
    ...wonCards(visit),
    ...(rider === riders.owner ? [owned(keepsake, 352, daysFrom(now, -130))] : []),
    ...ofCampaigns.map(({ card, route }) => leadingTo(card, route, daysFrom(now, RUNNING[1]))),
    leadingTo(missed, 'LabourPage', daysFrom(now, -60)),
  ];
}
