import { douyinAndroid, douyinIos } from './douyin/douyinBridges';
import { nativeModule } from './nativeModule';
import { OS } from './os';

/** Payments and agreements through Douyin. Screens reach it by `payApps`. */
export const DyPayHandle =
  OS === 'ios'
    ? douyinIos(nativeModule('DypayManager'))
    : douyinAndroid(nativeModule('DyPayMoudle'));
