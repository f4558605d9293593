/*
 * Starts its view at opacity 0, has animate take it to 1 on mount and stops that on unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

import { animate } from '../animate';

/** A view that comes up out of nothing. */
export function FadeIn({ style, ...props }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    void animate(opacity, 1);
    return () => opacity.stopAnimation();
  }, [opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
