import { metroAndroid } from './metro/metroAndroid';
import { metroIos } from './metro/metroIos';
import { nativeModule } from './nativeModule';
import { OS } from './os';

const failureAnswer = (message: string) => ({ code: '', message, s1: message });

/** The home city's metro ride SDK. */
export const CGDTHelper = {
  ...(OS === 'ios'
    ? metroIos(nativeModule('CGMetroManager'))
    : metroAndroid(nativeModule('CGDTMoudle', failureAnswer))),

  /** The pay way of this app: Alipay. */
  pwId: '102',

  /** The SDK needs to hear nothing of the app's state. */
  setSdkStatus(): void {},
};
