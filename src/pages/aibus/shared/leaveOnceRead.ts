import { useTopCheck } from '@/app/useScreenFocus';
import { pause } from '@/utils/pause';

const READING_MS = 1000;

/** Leaves once a success has been read. A rider who has gone on meanwhile is not moved again. */
export function useLeaving(): (leave: () => void) => Promise<void> {
  const isOnTop = useTopCheck();
  return async (leave) => {
    await pause(READING_MS);
    if (isOnTop()) leave();
  };
}
