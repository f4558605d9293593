import { sameCode } from '@/api/numeric';
import type { UserSkin } from '@/api/skin';

const FOR_A_TIME = 1;
const FOR_GOOD = 2;

/** The skin that the ride codes wear now, if it is among these. */
export const skinInUse = (skins: UserSkin[]) => skins.find(({ sort }) => sameCode(sort, 0));

/** The rider had it for a time, and that time is over. */
export const isExpired = ({ configType, isExpiration }: UserSkin) =>
  configType === FOR_A_TIME && isExpiration === 1;

/** How long the rider has it. */
export function badgeOf(skin: UserSkin): string | undefined {
  if (skin.configType === FOR_GOOD) return '永久';
  if (skin.configType !== FOR_A_TIME) return undefined;
  return isExpired(skin) ? '已过期' : `${skin.timeSpan}天`;
}
