import { BackHandler } from 'react-native';

import type { Subscription } from '@/utils/subscription';

import { unlessHeld } from './backKeyHolders';

/** Calls the newest listener first; one that answers true keeps the key from the others. */
export const onBackKey = (listener: () => boolean): Subscription =>
  BackHandler.addEventListener('hardwareBackPress', unlessHeld(listener));
