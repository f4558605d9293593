import { lineName } from '@/transit/lines/lineName';

import type { SearchHistoryEntry, SearchType } from '../records';

/** What stands over results of one kind. */
export const kindTitles: Record<SearchType, string> = { '1': '线路', '2': '车站', '3': '到这去' };

interface Description {
  title: string;
  detail?: string;
  /** Names of the lines that call at a station. */
  lines: string[];
}

/** What a row tells of a result. */
export function describe(found: SearchHistoryEntry): Description {
  switch (found.searchType) {
    case '1': {
      const { s2eNum, startName, endName } = found;
      return { title: lineName(s2eNum), detail: `${startName} - ${endName}`, lines: [] };
    }
    case '2': {
      const names = found.lineList?.lineList?.map(({ lineNum }) => lineName(lineNum)) ?? [];
      // Both directions of a line may call there.
      return { title: found.name, lines: [...new Set(names)].filter(Boolean) };
    }
    case '3':
      return { title: found.name, detail: found.name, lines: [] };
  }
}
