/*
 * Keeping does nothing here; hiding goes to the phone as a call whose result nobody awaits.
 */
import { callPhone } from './standIn/phone';

export const splashScreen = {
  keep: (): void => {},
  hide: (): void => void callPhone('SplashScreen', 'hide'),
};
