import { startBackKey } from './backKey.web';
import { phone } from './standIn/phone';

declare global {
  interface Window {
    phone: typeof phone;
  }
}

/** Testers drive the browser build's phone through `window.phone`. */
export function startPhone(): void {
  window.phone = phone;
  startBackKey();
}
