/*
 * Passes both calls to `callPhone`, and on anything but Android does nothing.
 */
import { OS } from './os';
import { callPhone } from './standIn/phone';

const call = (operation: string) => () => {
  if (OS === 'android') void callPhone('FlagSecureModule', operation);
};

export const FlagSecureHelper = { setFlag: call('setFlag'), clearFlag: call('clearFlag') };
