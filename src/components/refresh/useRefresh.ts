import { useState } from 'react';

/** Starts a refresh, and tells whether it still runs. */
export function useRefresh(onRefresh: () => unknown): [boolean, () => Promise<void>] {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    try {
      await onRefresh();
    } finally {
      setRefreshing(false);
    }
  };
  return [refreshing, refresh];
}
