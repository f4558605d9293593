import { nativeModule } from './nativeModule';
import { OS } from './os';
import { qiyuanAndroid } from './qiyuan/qiyuanAndroid';
import { qiyuanIos } from './qiyuan/qiyuanIos';
import { ERROR_FIRST } from './standIn/deliver';

/** The ride codes of 岐原. */
export const QiyuanTools =
  OS === 'ios'
    ? qiyuanIos(nativeModule('QyQrSdkManager'))
    : qiyuanAndroid(nativeModule('QiyuanMoudle', ERROR_FIRST));
