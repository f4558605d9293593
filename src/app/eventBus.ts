import { Emitter } from '@/utils/Emitter';
import type { Subscription } from '@/utils/subscription';

import type { AppEvents } from './events';

type EventName = keyof AppEvents;
type Payload<Name extends EventName> = AppEvents[Name] extends void ? [] : [AppEvents[Name]];

const emitter = new Emitter();

/** Screens and services tell each other about changes here; an event that nobody hears is lost. */
export const eventBus = {
  emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>): void {
    emitter.emit(name, payload);
  },

  addListener<Name extends EventName>(
    name: Name,
    listener: (payload: AppEvents[Name]) => void,
  ): Subscription {
    return emitter.addListener(name, listener as (payload: unknown) => void);
  },

  listenerCount: () => emitter.listenerCount(),
};
