/*
 * Shows the metro lines on the left and, for the open one, a direction switch above its stations.
 * `useCatalogue` loads the lines, applies the search text and opens a line, whose content is a
 * list of directions; `dir` picks the one shown. `dir` is this component's own state, so it stays
 * as it is when another line opens.
 */
import { useState } from 'react';

import { rowsOf } from '@/api/answers';
import { getSubwayLineList, getSubwayStationV2 } from '@/api/lineData';
import type { MetroDirection, MetroLine } from '@/api/lineRecords';
import { withProgress } from '@/components/overlay/progress';

import type { CatalogueSource } from './Catalogue';
import { CatalogueColumns } from './CatalogueColumns';
import { DirectionSwitch } from './DirectionSwitch';
import { MetroStations } from './MetroStations';
import { useCatalogue } from './useCatalogue';

/** The metro lines with the stations of both their directions. */
const metroLines = (): CatalogueSource<MetroLine, MetroDirection[]> => ({
  loadEntries: () => withProgress('请稍后', rowsOf(getSubwayLineList())),

  // A match at the start only: '1' finds '1' and '12' but not '21'.
  matches: (line, searchText) => (line.subway_line_name ?? '').startsWith(searchText),

  loadContent: ({ id }) => rowsOf(getSubwayStationV2({ subwayId: id })),
});

/**
 * Names of this length or more get the smaller size: three characters are set in 14, four in 11.
 */
const LONG_NAME = 4;

const nameOf = ({ name }: MetroLine) => name ?? '';

/** The metro lines with the first and last trains of their stations. */
export function MetroCatalogue({ searchText }: { searchText: string }) {
  const catalogue = useCatalogue(metroLines, searchText);
  const [dir, setDir] = useState(0);
  const directions = catalogue.open?.content ?? [];
  return (
    <CatalogueColumns
      {...catalogue}
      nameOf={nameOf}
      nameSizeOf={(line) => (nameOf(line).length < LONG_NAME ? 14 : 11)}
      choose={(line) => withProgress('请稍后', catalogue.choose(line))}
    >
      {directions.length > 0 && (
        <>
          <DirectionSwitch
            names={[directions[0]?.dirName, directions[1]?.dirName]}
            chosen={dir}
            onChange={setDir}
          />
          <MetroStations stations={directions[dir]?.subWayList ?? []} />
        </>
      )}
    </CatalogueColumns>
  );
}
