/*
 * Maps the request paths that campaigns share to the functions that answer them. Each function
 * takes the call, with its data and rider, and returns the data of the answer; groups and stops
 * are looked up in the mission and city modules.
 */
import { callsAt } from '../city/directions';
import { toDegrees } from '../city/places';
import { stops } from '../city/plan';
import { findGroup } from '../missions/groups';
import type { Call, Service } from '../service';

import { cardService } from './fortune/cardAccount';
import { friendsByCode } from './friends';
import { honourCards } from './honourCards';
import { charmRanking } from './seasonal/charm';

const invitation = ({ data, rider }: Call) =>
  JSON.stringify({
    title: findGroup(data.groupCode)?.groupName,
    img: '/images/share.png',
    imgFriend: '/images/share.png',
    url: `/pages/invitation?code=${rider.shareCode}`,
  });

/**
 * Takes names parted by commas and keeps their order; a name can match several stops, and an
 * unknown one adds nothing. The Set drops a line that calls in both directions before lineSize
 * cuts the list.
 */
function stationsNamed({ data }: Call) {
  const names = String(data.statname).split(',');
  const stations = names
    .flatMap((wanted) => stops.filter(({ name }) => name === wanted))
    .map((stop) => ({
      statName: stop.name,
      ...toDegrees(stop),
      lines: [...new Set(callsAt(stop.id).map(({ direction }) => direction.line.number))].slice(
        0,
        Number(data.lineSize),
      ),
    }));
  return { stations };
}

export const campaignService: Service = {
  ...cardService,
  '/market/queryHonourCard': honourCards,
  '/market/findRankingList': charmRanking,
  '/market/getNearStation': stationsNamed,
  '/market/shareFriendCode': invitation,
  '/market/shareFriendList': (call) =>
    (findGroup(call.data.missionGroupCode)?.friends ?? friendsByCode)(call),
};
