import { dataOr } from '@/api/answers';
import { weatherInfo, type Weather } from '@/api/mapService';
import { getMissionGroup, QueryUserWhiteDto } from '@/api/missions';
import { sameCode } from '@/api/numeric';
import { getMsgNoRead, getNewsList } from '@/api/universal';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';

const CITY = '澈港市';

/** Riders on the list of the one group are asked to fill in the questionnaire of the other. */
const QUESTIONED_RIDERS = 76;
const QUESTIONNAIRE = 77;

/** Nothing where the service does not tell. */
export async function loadWeather(): Promise<Weather | undefined> {
  try {
    const { status, lives } = await weatherInfo({ city: CITY });
    return sameCode(status, 1) ? lives?.[0] : undefined;
  } catch {
    return undefined;
  }
}

/** The newest notice's title. */
export async function loadNotice(): Promise<string> {
  const [notice] = await dataOr(getNewsList(), []);
  return notice?.title ?? '';
}

export const hasUnreadMessages = async (): Promise<boolean> =>
  (await isUserLogin()) && !!(await dataOr(getMsgNoRead({ objKind: '2' }), false));

/** The address of the rider's questionnaire; nothing where the servers do not tell. */
export async function loadQuestionnaire(): Promise<string | undefined> {
  try {
    const { data: isAsked } = await QueryUserWhiteDto({ missionGroupCode: QUESTIONED_RIDERS });
    const { data: group } = await getMissionGroup({ groupCode: QUESTIONNAIRE });
    return isAsked ? (group?.customObj ?? '') : '';
  } catch {
    return undefined;
  }
}

export const isDriver = async (): Promise<boolean> =>
  (await isUserLogin()) && sameCode((await store.get('driverUserInfo'))?.ifDriver, 1);
