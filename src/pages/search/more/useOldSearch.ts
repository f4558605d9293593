/*
 * Binds an `OldSearch` to a React screen. The search reaches the server and the toasts through
 * `calls` and publishes each view through `setView`, which renders the screen again.
 */
import { useEffect, useState } from 'react';

import { dataOf } from '@/api/dataOf';
import { dataOr } from '@/api/endpoint';
import { getSearchRoad, getSideBar, searchLineAndStatInfo } from '@/api/lineData';
import { toastUtil } from '@/components/overlay/toast';
import { parseLines } from '@/transit/lines/parseLines';
import { useCloseable } from '@/utils/useCloseable';

import { parseStations } from '../parseStations';

import { noSearch, OldSearch, type OldSearchCalls } from './OldSearch';

const calls: OldSearchCalls = {
  async find(name, type) {
    const data = await dataOf(searchLineAndStatInfo({ name, type }));
    const found = data?.lineStatInfo ?? {};
    // The answer has the same field for both types: 0 reads it as lines, anything else as
    // stations, and the other list is empty.
    return type === 0
      ? { lines: parseLines(found) ?? [], stations: [] }
      : { lines: [], stations: parseStations(found) };
  },

  findPlaces: async (name) => (await dataOf(getSearchRoad({ name }))) ?? [],
  tell: toastUtil.message,
};

/** A search that ends with its screen. */
export function useOldSearch() {
  const [view, setView] = useState(noSearch);
  const search = useCloseable(() => new OldSearch(calls, setView));
  // The groups are set on the search itself, not in the view. `void` makes the effect return
  // undefined, as React would take a returned value for a cleanup.
  useEffect(
    () => void dataOr(getSideBar(), []).then((groups) => (search.groups = groups)),
    [search],
  );
  return { view, search };
}
