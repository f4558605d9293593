import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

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
  const hasNone = results?.length === 0;
  return (
    <>
      {/* Spoken when it changes, since the rider's finger rests on the keyboard. */}
      <View aria-live="polite" style={(isSearching || hasNone) && styles.fill}>
        {isSearching && <LoadingView title="查找中..." />}
        {hasNone && <EmptyView title="当前暂无结果" img={imgs.common.null_ic} />}
      </View>
      {!!results?.length && children(results)}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
