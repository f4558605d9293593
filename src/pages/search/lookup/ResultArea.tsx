import type { ReactNode } from 'react';

import { imgs } from '@/assets/imgs';
import { EmptyView } from '@/components/EmptyView';
import { LoadingView } from '@/components/LoadingView';

import type { SearchView } from './Search';

interface Props extends Pick<SearchView, 'isSearching' | 'results'> {
  children: (results: NonNullable<SearchView['results']>) => ReactNode;
}

/**
 * The place of a search's results. Its progress shows here and not over the whole screen: the rider
 * goes on typing, or leaves.
 */
export function ResultArea({ isSearching, results, children }: Props) {
  if (isSearching) return <LoadingView title="查找中..." />;
  if (!results) return null;
  if (results.length === 0) return <EmptyView title="当前暂无结果" img={imgs.common.null_ic} />;
  return children(results);
}
