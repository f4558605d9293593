import { successOf } from '@/api/endpoint';
import type { Mission } from '@/api/missionRecords';
import { getNearStation } from '@/api/missions';
import { settingsOf } from '@/missions/groups';

/** The stations around a place; nothing where it names none, or the call failed. */
export async function loadStations(mission: Mission): Promise<unknown[] | undefined> {
  const { busXy, busStation } = settingsOf<{ busXy: string; busStation: string[] }>(mission);
  if (typeof busXy !== 'string' || !Array.isArray(busStation)) return undefined;
  const [lon = '', lat = ''] = busXy.split('_');
  const names = { statname: busStation.join(','), size: busStation.length };
  const answer = await successOf(
    getNearStation({ lon, lat, ...names, lineSize: 4, ctype: 'gcj02' }),
  );
  return answer && (answer.data?.stations ?? []);
}
