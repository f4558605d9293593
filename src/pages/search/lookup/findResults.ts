import { successOf } from '@/api/endpoint';
import type { ResponseEnvelope } from '@/api/envelope';
import { getNearTransitionInfo, getSearchRoad, searchLineAndStatInfo } from '@/api/lineData';
import { parseLines } from '@/transit/lines/parseLines';

import { parseStations } from '../parseStations';
import type {
  FoundLine,
  FoundPlace,
  FoundStation,
  SearchHistoryEntry,
  SearchType,
} from '../records';

/** What to look for. */
export interface Scope {
  kinds: readonly SearchType[];
  /** For so many stations their lines are asked for, too. */
  stationCount: number;
}

/** Gives what the server answers; `otherwise` where it does not, or where nobody waits any more. */
type Ask = <Data>(call: () => Promise<ResponseEnvelope<Data>>, otherwise: Data) => Promise<Data>;

async function findLines(text: string, ask: Ask): Promise<FoundLine[]> {
  const { lineStatInfo } = await ask(() => searchLineAndStatInfo({ name: text, type: 0 }), {});
  const lines = parseLines(lineStatInfo ?? {}) ?? [];
  return lines.map((line) => ({ ...line, searchType: '1', searchVal: text }));
}

/** The first station's answer decides whether the lines of any are known. */
async function withLines(stations: FoundStation[], ask: Ask): Promise<FoundStation[] | undefined> {
  const chzhids = stations.map(({ statusId }) => statusId).join(',');
  const { retList } = await ask(() => getNearTransitionInfo({ chzhids }), {});
  if (!retList?.[0]?.lineList) return undefined;
  return stations.map((station, index) => ({ ...station, lineList: retList[index] }));
}

async function findStations(text: string, ask: Ask, count: number): Promise<FoundStation[]> {
  const { lineStatInfo } = await ask(() => searchLineAndStatInfo({ name: text, type: 1 }), {});
  const stations = parseStations(lineStatInfo ?? {}).map((station): FoundStation => ({
    ...station,
    searchType: '2',
    searchVal: text,
  }));
  if (stations.length === 0) return stations;
  return (await withLines(stations.slice(0, count), ask)) ?? stations;
}

/** Digits alone are the number of a line, never a place. */
async function findPlaces(text: string, ask: Ask): Promise<FoundPlace[]> {
  if (/^[0-9]+$/.test(text)) return [];
  const names = await ask(() => getSearchRoad({ name: text }), []);
  return names.map((name) => ({ searchType: '3', searchVal: text, name }));
}

const finders = { '1': findLines, '2': findStations, '3': findPlaces };

/**
 * Asks for one kind after the other, and for nothing more once `goesOn` says no. Nothing found counts
 * as an answer only where all calls were answered.
 */
export async function findResults(
  text: string,
  { kinds, stationCount }: Scope,
  goesOn: () => boolean,
): Promise<SearchHistoryEntry[] | undefined> {
  let hasFailed = false;
  const ask: Ask = async (call, otherwise) => {
    if (!goesOn()) return otherwise;
    const answer = await successOf(call());
    hasFailed ||= !answer;
    return answer?.data ?? otherwise;
  };
  const results: SearchHistoryEntry[] = [];
  for (const kind of kinds) results.push(...(await finders[kind](text, ask, stationCount)));
  return hasFailed && results.length === 0 ? undefined : results;
}
