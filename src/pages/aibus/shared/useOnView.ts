import { useNavigation } from '@react-navigation/native';

import { useLatest } from '@/utils/latest';
import { pause } from '@/utils/pause';

const READING_MS = 1000;

/** Tells, after a wait, whether the rider is still on this screen. */
export function useOnView(): () => boolean {
  const navigation = useNavigation();
  const { isOpen } = useLatest();
  return () => isOpen() && navigation.isFocused();
}

/** Leaves once a success has been read. A rider who has gone on meanwhile is not moved again. */
export function useLeaving(): (leave: () => void) => Promise<void> {
  const isOnView = useOnView();
  return async (leave) => {
    await pause(READING_MS);
    if (isOnView()) leave();
  };
}
