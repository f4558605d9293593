/*
 * Lays out up to eight piece prizes in rows of four. Each cell combines the mission, which has the
 * picture, with the rider's status entry, which decides the badge and whether the picture may be
 * seen.
 */
import type { Mission } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { entryOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { missionsOf, runStatusOf } from '../../kit/groupView';
import { pillOf } from '../../kit/missions/badges';
import { MissionPrizeGrid, type PrizeCell } from '../../kit/missions/MissionPrizeCell';

import { rewardBadge } from './hunt';

const SHOWN = 8;

interface Props extends GroupWithStatus {
  onPress: (piece: Mission) => Promise<void>;
}

/** The prize of each piece, hidden until the piece is dug. */
export function RewardRows({ group, status, onPress }: Props) {
  const hidden = (id: number): PrizeCell => ({ id, picture: imgs.museumTwo.item, isLit: false });
  const cellOf = (piece: Mission): PrizeCell => {
    const badge = rewardBadge(piece, status);
    // State 0 keeps the covering picture. A found piece whose prize has no image falls back to
    // that same picture.
    const isFound = runStatusOf(entryOf(status, piece.missionId)) !== 0;
    // Without a badge there is no pill, and so the picture has no press handler either.
    const pill = badge && pillOf(badge, () => onPress(piece), piece.missionName);
    return {
      id: piece.missionId,
      picture: (isFound && piece.missionPrizes?.[0]?.imgUrl) || imgs.museumTwo.item,
      isLit: !!badge,
      badge: pill,
      onPressPicture: pill?.onPress,
    };
  };
  // Ten missions give eight cells; three give three. Only an empty list is filled up with eight
  // hidden cells, whose ids are mere positions.
  const pieces = missionsOf(group).slice(0, SHOWN);
  const cells =
    pieces.length > 0 ? pieces.map(cellOf) : Array.from({ length: SHOWN }, (_, at) => hidden(at));
  return <MissionPrizeGrid cells={cells} perRow={4} />;
}
