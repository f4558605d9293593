/*
 * Keeps a copy of the stored history in React state. Reading, removing and clearing all pass their
 * promise to `show`, which puts the resulting list on the screen, so the two stay in step.
 */
import { useCallback, useEffect, useState } from 'react';

import type { SearchHistoryEntry } from '../records';

import { searchHistory } from './searchHistory';

/** The history as the search screen shows it. */
export function useSearchHistory() {
  /** Missing until it was read. */
  const [historyList, setHistoryList] = useState<SearchHistoryEntry[]>();
  const [isEditing, setIsEditing] = useState(false);

  const show = useCallback(
    (reading: Promise<SearchHistoryEntry[]>) =>
      reading.then((entries) => {
        setHistoryList(entries);
        // Once the last entry is gone, editing ends, and entries picked later do not appear in
        // edit mode.
        if (entries.length === 0) setIsEditing(false);
      }),
    [],
  );
  const readAgain = useCallback(() => show(searchHistory.read()), [show]);
  useEffect(() => void readAgain(), [readAgain]);

  return {
    historyList,
    readAgain,
    isEditing,
    setIsEditing,
    remove: (entry: SearchHistoryEntry) => show(searchHistory.remove(entry)),
    clear: () => show(searchHistory.clear()),
  };
}
