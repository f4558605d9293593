import { exitApp } from './exitApp';
import { phoneEvents } from './standIn/phone';
import type { Subscription } from './subscription';

const listeners: (() => boolean)[] = [];

function pressBack(): void {
  const handled = [...listeners].reverse().some((listener) => listener());
  if (!handled) exitApp();
}

function pressOnEscape(event: KeyboardEvent): void {
  if (event.key === 'Escape') pressBack();
}

/** The browser build's back key is the tester's `phone.back()` and the Escape key. */
export function startBackKey(): void {
  phoneEvents('app').addListener('backKey', pressBack);
  document.addEventListener('keydown', pressOnEscape);
}

export function onBackKey(listener: () => boolean): Subscription {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
}
