import type { ReactNode } from 'react';

import { EmptyView } from '../EmptyView';
import { LoadingView } from '../LoadingView';

import { LoadFailure } from './LoadFailure';
import type { Loadable } from './useLoad';

interface Props<T> {
  of: Loadable<T>;
  /**
   * What an answer without anything in it says; null where the content says so itself. Only a list is
   * known to be empty without `isNone`.
   */
  none?: string | null;
  isNone?: (value: T) => boolean;
  /** For a part of a page. */
  small?: boolean;
  children: (value: T) => ReactNode;
}

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

/** Draws what was loaded, or says why it isn't there: on its way, failed, or none. */
export function Loaded<T>({ of, none, isNone = isEmptyList, small, children }: Props<T>) {
  const { now, reload } = of;
  if (now.state === 'loading') return <LoadingView />;
  if (now.state === 'failed') return <LoadFailure onReload={reload} small={small} />;
  const hasNothing = none !== null && isNone(now.value);
  return hasNothing ? <EmptyView title={none} small={small} /> : children(now.value);
}
