import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';

import type { Subscription } from '@/utils/subscription';

import { phoneEvents } from './standIn/phone';

function emitterOf(source: string) {
  if (source === 'app') return DeviceEventEmitter;
  // A module that is not linked gives undefined instead of an emitter, because on iOS
  // NativeEventEmitter throws when it is built without one.
  const module = NativeModules[source] as ConstructorParameters<typeof NativeEventEmitter>[0];
  return module && new NativeEventEmitter(module);
}

/** Events of a native module's own emitter, or the app-wide ones ("app"); a stand-in's too. */
export function onNativeEvent<Payload>(
  source: string,
  event: string,
  listener: (payload: Payload) => void,
): Subscription {
  const subscriptions = [
    emitterOf(source)?.addListener(event, listener),
    phoneEvents(source).addListener(event, listener as (payload: unknown) => void),
  ];
  // The native half may be missing, hence the optional call.
  return { remove: () => subscriptions.forEach((subscription) => subscription?.remove()) };
}
