import { RefreshControl, type RefreshControlProps } from 'react-native';

import { colors } from '../theme';

import { useRefresh } from './useRefresh';

export interface PullRefreshProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** Its mark turns until the promise ends. */
  onRefresh: () => unknown;
}

/** Loads again when the rider pulls a list down. Give it to any list as its `refreshControl`. */
export function PullRefresh({ onRefresh, ...props }: PullRefreshProps) {
  const [refreshing, refresh] = useRefresh(onRefresh);
  return (
    <RefreshControl
      {...props}
      refreshing={refreshing}
      onRefresh={() => void refresh()}
      colors={[colors.primary]}
      tintColor={colors.primary}
    />
  );
}
