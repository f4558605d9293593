import { answerOf, dataOr } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { getSubwayLineList, getSubwayStationV2 } from '@/api/lineData';
import type { MetroDirection, MetroLine } from '@/api/lineRecords';
import { withProgress } from '@/components/overlay/progress';

import type { Source } from './Catalogue';

/** The metro lines with the stations of both their directions. */
export const metroLines = (): Source<MetroLine, MetroDirection[]> => ({
  loadEntries: () => withProgress('请稍后', dataOr(getSubwayLineList(), [])),

  matches: (line, searchText) => (line.subway_line_name ?? '').startsWith(searchText),

  async loadContent({ id }) {
    const answer = await answerOf(getSubwayStationV2({ subwayId: id }));
    if (!answer) return undefined;
    return answer.code === SUCCESS ? (answer.data ?? []) : [];
  },
});
