import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';

import { phoneEvents } from './standIn/phone';
import type { Subscription } from './subscription';

/** Events of a native module's own emitter, or the app-wide ones ("app"). */
export function onNativeEvent<Payload>(
  source: string,
  event: string,
  listener: (payload: Payload) => void,
): Subscription {
  if (source === 'app') return DeviceEventEmitter.addListener(event, listener);
  const module = NativeModules[source] as ConstructorParameters<typeof NativeEventEmitter>[0];
  if (module) return new NativeEventEmitter(module).addListener(event, listener);
  return phoneEvents(source).addListener(event, listener as (payload: unknown) => void);
}
