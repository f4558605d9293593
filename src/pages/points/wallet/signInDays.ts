import type { Mission } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { PrizeType } from '@/missions/codes';

export interface SignInDay {
  mission: Mission;
  state: 'signed' | 'today' | 'toCome';
  /** The name is the first prize's, the icon the last one's. */
  prize?: { name: string; isPoints: boolean };
}

/** The days of a round. Once the rider has signed in, none of them is today. */
export function signInDays(missions: Mission[], signed: number, maySignIn: boolean): SignInDay[] {
  return missions.map((mission, day) => {
    const prizes = mission.missionPrizes ?? [];
    const open = day === signed && maySignIn ? 'today' : 'toCome';
    return {
      mission,
      state: day < signed ? 'signed' : open,
      prize: prizes[0] && {
        name: prizes[0].prizeName ?? '',
        isPoints: sameCode(prizes.at(-1)?.prizeType, PrizeType.points),
      },
    };
  });
}
