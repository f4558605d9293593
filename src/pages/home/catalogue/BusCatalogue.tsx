import { useBadges } from '@/transit/badges/useBadges';

import { busGroups } from './busGroups';
import { BusLineRow } from './BusLineRow';
import { CatalogueColumns } from './CatalogueColumns';
import { useCatalogue } from './useCatalogue';

/** The bus lines by groups. The search narrows down both columns. */
export function BusCatalogue({ searchText }: { searchText: string }) {
  const catalogue = useCatalogue(busGroups, searchText);
  const badgeOf = useBadges();
  const lines = catalogue.open?.content.filter(({ s2eNum }) => s2eNum.includes(searchText));
  return (
    <CatalogueColumns
      {...catalogue}
      nameOf={({ lineNum }) => String(lineNum ?? '')}
      nameSizeOf={() => 14}
    >
      {lines?.map((line) => (
        <BusLineRow key={line.lineUuid} line={line} badge={badgeOf(line)} />
      ))}
    </CatalogueColumns>
  );
}
