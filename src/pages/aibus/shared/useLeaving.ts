import { useOnView } from '@/app/useOnView';
import { pause } from '@/utils/pause';

const READING_MS = 1000;

/** Leaves once a success has been read. A rider who has gone on meanwhile is not moved again. */
export function useLeaving(): (leave: () => void) => Promise<void> {
  const isOnView = useOnView();
  return async (leave) => {
    await pause(READING_MS);
    if (isOnView()) leave();
  };
}
