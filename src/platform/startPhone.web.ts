import { routerHelper } from '@/app/navigation/routerHelper';

import { startBackKey } from './backKey.web';
import { phone } from './standIn/phone';

declare global {
  interface Window {
    phone: typeof phone;
    router: typeof routerHelper;
  }
}

/** Testers drive the browser build's phone through `window.phone`, and its screens through `window.router`. */
export function startPhone(): void {
  window.phone = phone;
  window.router = routerHelper;
  startBackKey();
}
