import { dataOr, rowsOf } from '@/api/answers';
import { getLineSideBar, getSideBar } from '@/api/lineData';
import type { LineGroup } from '@/api/lineRecords';
import { parseLines, withEndStops, type CatalogueLine } from '@/transit/lines/parseLines';

import type { CatalogueSource } from './Catalogue';

type Lines = CatalogueLine[] | undefined;

async function loadLines(group: LineGroup): Promise<Lines> {
  if (group.children) return group.children.map(withEndStops);
  const { lineStatInfo } = await dataOr(getLineSideBar(group), {});
  return lineStatInfo ? parseLines(lineStatInfo) : undefined;
}

/** The groups of bus lines. It asks for a group's lines once, and again only after a failure. */
export function busGroups(): CatalogueSource<LineGroup, CatalogueLine[]> {
  const asked = new Map<LineGroup, Promise<Lines>>();
  return {
    loadEntries: () => rowsOf(getSideBar()),

    /** Its first character says to which group a line's number belongs. */
    matches: ({ lineNum }, searchText) => String(lineNum ?? '').includes(searchText.charAt(0)),

    async loadContent(group) {
      const answer = asked.get(group) ?? loadLines(group);
      asked.set(group, answer);
      const lines = await answer;
      if (!lines) asked.delete(group);
      return lines;
    },
  };
}
