import { callPhone } from './standIn/phone';

/** The browser's cookies are not the app's to clear. */
export const clearCookies = (): Promise<void> => callPhone('Networking', 'clearCookies');
