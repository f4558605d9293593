import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { Poll } from '@/utils/poll';

const PHASE_MS = 1000;

/** An opacity that goes on and off. It changes without drawing the screen anew. */
export function useBlink(): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    let gpsShow = true;
    const blink = new Poll(() => {
      gpsShow = !gpsShow;
      opacity.setValue(gpsShow ? 1 : 0);
    }, PHASE_MS);
    blink.start();
    return () => blink.stop();
  }, [opacity]);
  return opacity;
}
