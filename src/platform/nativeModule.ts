import { NativeModules } from 'react-native';

import { builtInModules } from './builtIn/builtInModules';
import { missingModule } from './missingModule';
import type { FailureForm } from './standIn/deliver';

type StandIns = typeof import('./standIn/standInModule');

/**
 * The phone's own module of that name. Where it is not linked, what the phone can do by itself
 * takes its place; failing that, a development build gets the stand-in and a release build the
 * module's failures.
 */
export function nativeModule<M extends object>(name: string, form?: FailureForm): M {
  const real = (NativeModules[name] ?? builtInModules[name]) as M | undefined;
  if (real) return real;
  if (__DEV__) {
    // An import would put the stand-ins into release builds too.
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    const { standInModule } = require('./standIn/standInModule') as StandIns;
    return standInModule<M>(name, form);
  }
  return missingModule<M>(name, form);
}
