import type { Subscription } from '@/utils/subscription';

import { phoneEvents } from './standIn/phone';

export function onNativeEvent<Payload>(
  source: string,
  event: string,
  listener: (payload: Payload) => void,
): Subscription {
  return phoneEvents(source).addListener(event, listener as (payload: unknown) => void);
}
