import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';

import type { SearchHistoryEntry } from '../records';

import { searchHistory } from './searchHistory';

/** Opens what the rider chose of a result, and remembers the result. Lines need a login. */
export async function pick(found: SearchHistoryEntry, target: Target): Promise<void> {
  if (found.searchType === '1' && !(await isUserLogin())) return routerHelper.navigate('LoginPage');
  void searchHistory.add(found);
  routerHelper.navigate(target);
}
