import { phoneEvents } from './standIn/phone';
import type { Subscription } from './subscription';

export function onNativeEvent<Payload>(
  source: string,
  event: string,
  listener: (payload: Payload) => void,
): Subscription {
  return phoneEvents(source).addListener(event, listener as (payload: unknown) => void);
}
