import { InBackTimer } from '../builtIn/InBackTimer';

import { AdvertModule } from './AdvertModule';
import { alipayManager } from './alipayManager';
import { CGDTMoudle } from './CGDTMoudle';
import { CGMetroManager } from './CGMetroManager';
import { DypayManager, DyPayMoudle } from './douyinModules';
import { GetuiModule } from './GetuiModule';
import { HotUpdateModule } from './HotUpdateModule';
import { LocalNotificationManager } from './LocalNotificationManager';
import { OneKeyLoginModule } from './OneKeyLoginModule';
import { PayNativeMoudle } from './PayNativeMoudle';
import { AppleSignInModule } from './AppleSignInModule';
import { QiyuanMoudle } from './QiyuanMoudle';
import { QyQrSdkManager } from './QyQrSdkManager';
import { BaiduTtsModule, TTSManager } from './speech';
import { WechatMoudle } from './WechatMoudle';
import { WXPayManager } from './WXPayManager';
import { XiwanBusManager } from './XiwanBusManager';
import { XiwanBusModule } from './XiwanBusModule';

/** A module's constants, and its operations as functions from the call's arguments to the answer. */
export type StandIn<Module = Record<string, unknown>> = Partial<Record<keyof Module, unknown>>;

/**
 * The phone's modules by name, each in a file of its own: add a line here. An operation that its
 * file doesn't have succeeds without an answer.
 */
export const standInModules: Record<string, StandIn> = {
  AdvertModule,
  alipayManager,
  AppleSignInModule,
  BaiduTtsModule,
  CGDTMoudle,
  CGMetroManager,
  DypayManager,
  DyPayMoudle,
  GetuiModule,
  HotUpdateModule,
  InBackTimer,
  LocalNotificationManager,
  OneKeyLoginModule,
  PayNativeMoudle,
  QiyuanMoudle,
  QyQrSdkManager,
  TTSManager,
  WechatMoudle,
  WXPayManager,
  XiwanBusManager,
  XiwanBusModule,
};
