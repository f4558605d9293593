import type { Subscription } from '@/utils/subscription';

import { unlessHeld } from './backKeyHolders';
import { exitApp } from './exitApp';
import { phoneEvents } from './standIn/phone';

const listeners: (() => boolean)[] = [];

function pressBack(): void {
  const press = unlessHeld(() => [...listeners].reverse().some((listener) => listener()));
  if (!press()) exitApp();
}

/** While a character is being composed, the key is for that. */
function pressOnEscape({ key, isComposing }: KeyboardEvent): void {
  if (key === 'Escape' && !isComposing) pressBack();
}

/** The browser build's back key is the tester's `phone.back()` and the Escape key. */
export function startBackKey(): void {
  phoneEvents('app').addListener('backKey', pressBack);
  // Text fields keep their keys from whatever listens around them.
  document.addEventListener('keydown', pressOnEscape, { capture: true });
}

export function onBackKey(listener: () => boolean): Subscription {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
}
