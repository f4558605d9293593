/*
 * Describes the metro lines as a source for `Catalogue`, with a progress display while the lines
 * load but none here for the stations.
 */
import { rowsOf } from '@/api/endpoint';
import { getSubwayLineList, getSubwayStationV2 } from '@/api/lineData';
import type { MetroDirection, MetroLine } from '@/api/lineRecords';
import { withProgress } from '@/components/overlay/progress';

import type { CatalogueSource } from './Catalogue';

/** The metro lines with the stations of both their directions. */
export const metroLines = (): CatalogueSource<MetroLine, MetroDirection[]> => ({
  loadEntries: () => withProgress('请稍后', rowsOf(getSubwayLineList())),

  // '1' finds '10' but not '21'; a line without a name remains only while the search is empty.
  matches: (line, searchText) => (line.subway_line_name ?? '').startsWith(searchText),

  loadContent: ({ id }) => rowsOf(getSubwayStationV2({ subwayId: id })),
});
