import { nativeModule } from './nativeModule';
import { OS } from './os';

interface MetroModule {
  cleanUserInfo(): void;
  clearUserInfo(): void;
}

const android = nativeModule<MetroModule>('CGDTMoudle');
const ios = nativeModule<MetroModule>('CGMetroManager');

/** The home city's metro ride SDK. */
export const CGDTHelper = {
  cleanUserInfo: (): void => (OS === 'ios' ? ios.clearUserInfo() : android.cleanUserInfo()),
};
