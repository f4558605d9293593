import dayjs from 'dayjs';

import { Refusal } from '../refusal';
import { accept, type Call, type Service } from '../service';

import { marketInvitations } from './marketInvitations';

const noAdverts = { contentType: 1, showTime: -1, advertGroupVos: [] };

const travelTip = {
  id: 1,
  coverImgContent: '/images/banner.png',
  material: {
    detailType: 2,
    advertName: '出行提示',
    fullText: '<p>早晚高峰请提前出门，先下后上，文明乘车。</p>',
  },
};

/** The home tab's banner. */
const HOME_BANNER = '67';

const adverts = ({ data }: Call) =>
  data.locationId === HOME_BANNER ? { ...noAdverts, advertGroupVos: [travelTip] } : noAdverts;

const DAILY_POINTS = 5;
const reward = { prizeType: 0, prizeName: `${DAILY_POINTS}积分` };

const missionGroups = [
  {
    groupCode: 0,
    groupName: '每日签到',
    missionList: [{ missionId: 1, missionName: '第1天', missionPrizes: [reward] }],
  },
];

function signIn({ rider, now }: Call) {
  const signTime = dayjs(now).format('YYYY-MM-DD HH:mm:ss');
  if (rider.signIns[0]?.startsWith(signTime.slice(0, 10))) throw new Refusal('3101', '今日已签到');
  rider.signIns.unshift(signTime);
  rider.points += DAILY_POINTS;
  return { signRewards: [reward] };
}

export const market: Service = {
  ...marketInvitations,
  '/market/bUserLogin': accept,
  '/market/queryAdvertByLocation': adverts,
  '/market/queryCloseUserAdvert': ({ rider }) => ({ status: rider.wantsAdverts ? 0 : 1 }),
  '/market/closeUserAdvert': ({ data, rider }) => void (rider.wantsAdverts = data.status === 0),
  '/market/QueryUserWhiteDto': accept,
  '/market/getMissionGroup': accept,
  '/market/getMissionGroupByWhite': accept,
  '/market/misHomeShowList': () => missionGroups,
  '/market/recommendList': () => [],
  '/market/getUserCouponCount': () => 0,
  '/market/getmypoints': ({ rider }) => ({ balance: rider.points }),
  '/market/listsignstatus': ({ rider }) => rider.signIns.map((signTime) => ({ signTime })),
  '/market/queryGjpointdesc': () => ({ description: '<p>每日签到可得5积分。</p>' }),
  '/market/signAdd': signIn,
};
