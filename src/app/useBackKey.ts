import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { onBackKey } from '@/platform/backKey';

/** Gives the phone's back key to the screen while it is on view. */
export function useBackKey(onBack: () => void): void {
  const newest = useRef(onBack);
  useEffect(() => {
    newest.current = onBack;
  });
  useFocusEffect(
    useCallback(() => {
      const subscription = onBackKey(() => {
        newest.current();
        return true;
      });
      return () => subscription.remove();
    }, []),
  );
}
