import { nativeModule } from './nativeModule';
import { OS } from './os';

interface DistrictCardModule {
  clearUserInfo(): void;
}

const module = nativeModule<DistrictCardModule>(
  OS === 'ios' ? 'XiwanBusManager' : 'XiwanBusModule',
);

/** The district bus card's SDK. */
export const XiwanBusHandle = {
  clearUserInfo: (): void => module.clearUserInfo(),
};
