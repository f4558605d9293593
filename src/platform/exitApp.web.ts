import { callPhone } from './standIn/phone';

/** Nothing of the app is left to see or to tap, as after leaving it on a phone. */
export function exitApp(): void {
  void callPhone('App', 'exit');
  document.getElementById('root')?.remove();
}
