import { districtCardAndroid } from './districtCard/districtCardAndroid';
import { districtCardIos } from './districtCard/districtCardIos';
import { nativeModule } from './nativeModule';
import { OS } from './os';

/** The district bus card's SDK. */
export const XiwanBusHandle =
  OS === 'ios'
    ? districtCardIos(
        nativeModule('XiwanBusManager', (errorText) => ({ errorCode: errorText, errorText })),
      )
    : districtCardAndroid(
        nativeModule('XiwanBusModule', (errorText) => ({ status: errorText, errorText })),
      );
