import { answerOf, successOf } from '@/api/answers';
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

/** Gives nothing where the server does not answer, or where nobody waits any more. */
type Ask = <Data>(
  call: () => Promise<ResponseEnvelope<Data>>,
) => Promise<ResponseEnvelope<Data> | undefined>;

async function findLines(text: string, ask: Ask): Promise<FoundLine[] | undefined> {
  const answer = await ask(() => searchLineAndStatInfo({ name: text, type: 0 }));
  const lines = answer && parseLines(answer.data?.lineStatInfo ?? {});
  return lines?.map((line) => ({ ...line, searchType: '1', searchVal: text }));
}

/** The first station's answer decides whether the lines of any are known. */
async function withLines(stations: FoundStation[], ask: Ask): Promise<FoundStation[] | undefined> {
  const chzhids = stations.map(({ statusId }) => statusId).join(',');
  const retList = (await ask(() => getNearTransitionInfo({ chzhids })))?.data?.retList;
  if (!retList?.[0]?.lineList) return undefined;
  return stations.map((station, index) => ({ ...station, lineList: retList[index] }));
}

async function findStations(
  text: string,
  ask: Ask,
  count: number,
): Promise<FoundStation[] | undefined> {
  const answer = await ask(() => searchLineAndStatInfo({ name: text, type: 1 }));
  if (!answer) return undefined;
  const stations = parseStations(answer.data?.lineStatInfo ?? {}).map((station): FoundStation => ({
    ...station,
    searchType: '2',
    searchVal: text,
  }));
  if (stations.length === 0) return stations;
  return (await withLines(stations.slice(0, count), ask)) ?? stations;
}

/** Digits alone are the number of a line, never a place. */
async function findPlaces(text: string, ask: Ask): Promise<FoundPlace[] | undefined> {
  if (/^[0-9]+$/.test(text)) return [];
  const answer = await ask(() => getSearchRoad({ name: text }));
  return answer && (answer.data ?? []).map((name) => ({ searchType: '3', searchVal: text, name }));
}

const finders = { '1': findLines, '2': findStations, '3': findPlaces };

export interface SearchAnswer {
  results: SearchHistoryEntry[];
  /** Kinds of which nobody could tell whether there are any. */
  failed: SearchType[];
}

/** Asks for one kind after the other, and for nothing more once `goesOn` says no. */
export async function findResults(
  text: string,
  { kinds, stationCount }: Scope,
  goesOn: () => boolean,
): Promise<SearchAnswer> {
  const ask: Ask = async (call) => (goesOn() ? successOf(call()) : undefined);
  const found: SearchAnswer = { results: [], failed: [] };
  for (const kind of kinds) {
    // An answer in a strange form ends the search for its own kind alone.
    const search: Promise<SearchHistoryEntry[] | undefined> = finders[kind](
      text,
      ask,
      stationCount,
    );
    const results = await answerOf(search);
    if (results) found.results.push(...results);
    else found.failed.push(kind);
  }
  return found;
}
