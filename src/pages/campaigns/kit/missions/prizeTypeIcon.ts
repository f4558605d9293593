import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { PrizeType } from '@/missions/codes';

/** Size 2 is for the invitations, whose gift is a lucky bag. An unknown type is a closed box. */
export function prizeTypeIcon(prizeType: Numeric | null | undefined, size: 1 | 2 = 1): number {
  const icons = imgs.eighthBridges;
  const byType: Record<string, number | undefined> = {
    [PrizeType.points]: icons.points_icon,
    [PrizeType.ticket]: icons.ticket_icon,
    [PrizeType.gift]: size === 2 ? icons.fudai_box : icons.price_icon,
    [PrizeType.lottery]: icons.price_box,
  };
  return byType[String(prizeType)] ?? icons.box_icon;
}
