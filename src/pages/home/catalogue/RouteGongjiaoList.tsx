/*
 * Shows the groups of bus lines on the left and the lines of the open group, with their badges, on
 * the right.
 */
import { LoadingView } from '@/components/LoadingView';
import { useBadges } from '@/transit/badges/useBadges';

import { busGroups } from './busGroups';
import { BusLineRow } from './BusLineRow';
import { CatalogueColumns } from './CatalogueColumns';
import { useCatalogue } from './useCatalogue';

/** The bus lines by groups. The search narrows down both columns. */
export function RouteGongjiaoList({ searchText }: { searchText: string }) {
  const { choose, ...catalogue } = useCatalogue(busGroups, searchText);
  const badgeOf = useBadges();
  if (!catalogue.entries) return <LoadingView />;

  // `busGroups` has matched the groups by the first character only; here the whole text counts.
  // For '24' the groups with a '2' remain, and of the open group's lines '24' and '124', but not
  // '12'.
  const lines = catalogue.open?.content.filter(({ s2eNum }) => s2eNum.includes(searchText));
  return (
    <CatalogueColumns
      {...catalogue}
      nameOf={({ lineNum }) => String(lineNum ?? '')}
      nameSizeOf={() => 14}
      onChoose={choose}
    >
      {lines?.map((line) => (
        <BusLineRow key={line.lineUuid} line={line} badge={badgeOf(line)} />
      ))}
    </CatalogueColumns>
  );
}
