import type { SearchStation } from './records';

/** The stations of an answer, which has their ids by their names. */
export const parseStations = (lineStatInfo: Record<string, string>): SearchStation[] =>
  Object.entries(lineStatInfo).map(([name, statusId]) => ({ name, statusId }));
