import { successOf } from '@/api/answers';
import {
  getAdvDetail,
  getAppActivityPage,
  type ActivityAdv,
  type ActivityCouponCard,
  type SizedPicture,
} from '@/api/coupons';
import { sameCode, type Numeric } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

/** An advert that hands out coupons, with those that the rider may grab. */
export interface Advert {
  detail: Partial<ActivityAdv>;
  issues: ActivityCouponCard[];
}

/** Reads the numbers of an advert's activities; nothing where `modelData` has another form. */
export type ReadNumbers = (modelData: string) => string[] | undefined;

export const commaList: ReadNumbers = (modelData) =>
  /^\s*[{[]/.test(modelData) ? undefined : modelData.split(',');

export const jsonList: ReadNumbers = (modelData) => {
  const { activityNos } = parseRecord<{ activityNos: string[] }>(modelData);
  return Array.isArray(activityNos) ? activityNos : undefined;
};

/** Only the first page is ever shown. */
const FIRST_PAGE = { current: 1, size: 20 };

/** The same advert with its coupons as they are now; nothing where they could not be had. */
export async function withIssues(
  detail: Partial<ActivityAdv>,
  readNumbers: ReadNumbers,
): Promise<Advert | undefined> {
  const activityNos = detail.modelData && readNumbers(String(detail.modelData));
  if (!activityNos) return { detail, issues: [] };
  const answer = await successOf(getAppActivityPage({ activityNos, page: FIRST_PAGE }));
  return answer && { detail, issues: answer.data?.records ?? [] };
}

/** Nothing where it could not be had whole. A page opened without an id has nothing to show. */
export async function loadAdvert(
  advId: Numeric | undefined,
  readNumbers: ReadNumbers,
): Promise<Advert | undefined> {
  if (advId == null) return { detail: {}, issues: [] };
  const answer = await successOf(getAdvDetail({ advId }));
  return answer && withIssues(answer.data ?? {}, readNumbers);
}

/** How many of an issue the rider may still grab. */
export const grabsLeft = ({ roleRushCount, hasRushCount }: ActivityCouponCard): number =>
  Math.max(0, roleRushCount - (hasRushCount ?? 0) || 0);

export const asksForContact = ({ modelShowMsg }: Partial<ActivityAdv>): boolean =>
  !sameCode(parseRecord<{ isCollect: Numeric }>(modelShowMsg).isCollect, 1);

/** A picture record at a width, in its own proportions; nothing without its address or size. */
export function fitted(picture: SizedPicture | string | null | undefined, width: number) {
  if (typeof picture !== 'object' || !picture?.imgUrl) return undefined;
  const height = (picture.imgHeight * width) / picture.imgWidth;
  return height > 0 && height < Infinity ? { uri: picture.imgUrl, width, height } : undefined;
}

export const bannerAddress = ({ bannerImg }: Partial<ActivityAdv>): string | undefined =>
  (typeof bannerImg === 'string' && bannerImg) || undefined;
