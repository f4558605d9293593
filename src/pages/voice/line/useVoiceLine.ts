import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { onBackKey } from '@/platform/backKey';
import { useCloseable } from '@/utils/useCloseable';

import { VoiceLineSession, type VoiceLineRef } from './VoiceLineSession';

/** The line on view, for as long as its screen is there. */
export function useVoiceLine(ref: VoiceLineRef): VoiceLineSession {
  const session = useCloseable(() => new VoiceLineSession(ref));
  useEffect(() => void session.init(), [session]);

  useFocusEffect(
    useCallback(() => {
      const backKey = onBackKey(() => {
        session.rememberDirection();
        // The key takes its ordinary course.
        return false;
      });
      return () => backKey.remove();
    }, [session]),
  );
  return session;
}
