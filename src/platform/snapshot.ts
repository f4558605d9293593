import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** What a view shows, as a JPEG picture in base64. `quality` from 0 to 1. */
export const snapshot = (view: RefObject<View | null>, quality: number): Promise<string> =>
  captureRef(view, { format: 'jpg', quality, result: 'base64' });
