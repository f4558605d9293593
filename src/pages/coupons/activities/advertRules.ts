import type { ActivityAdv, ActivityCouponCard, Picture } from '@/api/coupons';
import { sameCode, type Numeric } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

/** Reads the numbers of an advert's activities; nothing where `modelData` has another form. */
export type ReadNumbers = (modelData: string) => string[] | undefined;

export const commaList: ReadNumbers = (modelData) =>
  /^\s*[{[]/.test(modelData) ? undefined : modelData.split(',');

export const jsonList: ReadNumbers = (modelData) => {
  const { activityNos } = parseRecord<{ activityNos: string[] }>(modelData);
  return Array.isArray(activityNos) ? activityNos : undefined;
};

/** How many of an issue the rider may still grab. */
export const grabsLeft = ({ roleRushCount, hasRushCount }: ActivityCouponCard): number =>
  Math.max(0, roleRushCount - (hasRushCount ?? 0) || 0);

export const asksForContact = ({ modelShowMsg }: ActivityAdv): boolean =>
  !sameCode(parseRecord<{ isCollect: Numeric }>(modelShowMsg).isCollect, 1);

/** A picture record at a width, in its own proportions; nothing without its address or size. */
export function fitted(picture: Picture | string | null | undefined, width: number) {
  if (typeof picture !== 'object' || !picture?.imgUrl) return undefined;
  const height = (picture.imgHeight * width) / picture.imgWidth;
  return height > 0 && height < Infinity ? { uri: picture.imgUrl, width, height } : undefined;
}

export const bannerAddress = ({ bannerImg }: ActivityAdv): string | undefined =>
  (typeof bannerImg === 'string' && bannerImg) || undefined;
