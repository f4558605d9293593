import { NativeModules } from 'react-native';

import { missingModule } from './missingModule';
import type { FailureAnswer } from './standIn/deliver';
import { standInModule } from './standIn/standInModule';

/**
 * The phone's own module of that name. Where it is not linked, a development build gets the
 * stand-in and a release build the module's failures.
 */
export function nativeModule<M extends object>(name: string, failureAnswer?: FailureAnswer): M {
  const linked = NativeModules[name] as M | undefined;
  if (linked) return linked;
  return __DEV__ ? standInModule<M>(name, failureAnswer) : missingModule<M>(name, failureAnswer);
}
