import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Announcement } from './Announcement';
import { EmptyView } from './EmptyView';
import { FAILED, LoadFailure } from './loaded/LoadFailure';
import { LoadingView } from './LoadingView';

interface SearchState<Result> {
  isSearching?: boolean;
  /** Missing until a search has ended, and where it got no answer. */
  results?: readonly Result[];
  /** Searches again: set where nobody knows whether there is anything to find. */
  onRetry?: () => unknown;
  /** Stands here while the search runs. */
  searching: string;
  /** Stands here when nothing was found. */
  none: ComponentProps<typeof EmptyView> & { title: string };
  /** What follows the number of results. */
  unit: string;
}

interface Props<Result> extends SearchState<Result> {
  children: (results: readonly Result[]) => ReactNode;
}

function spokenOf(state: SearchState<unknown>): string {
  const { isSearching, results, onRetry, searching, none, unit } = state;
  if (isSearching) return searching;
  if (onRetry) return FAILED;
  if (!results) return '';
  return results.length > 0 ? `找到${results.length}${unit}` : none.title;
}

/**
 * The place of a search's results. Its progress shows here and not over the whole screen: the rider
 * goes on typing, or leaves.
 */
export function ResultArea<Result>({ children, ...state }: Props<Result>) {
  const { isSearching, results, onRetry, searching, none } = state;
  const standIn = () => {
    if (isSearching) return <LoadingView title={searching} />;
    if (onRetry) return <LoadFailure onReload={onRetry} />;
    return results?.length === 0 && <EmptyView {...none} />;
  };
  return (
    <>
      <Announcement text={spokenOf(state)} style={styles.fill}>
        {standIn()}
      </Announcement>
      {!!results?.length && children(results)}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
