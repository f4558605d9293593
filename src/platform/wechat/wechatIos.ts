/*
 * Fits a native module whose methods return nothing to the promises of `WechatSdk`. The promises
 * of `onSigned` and `onPay` therefore end with undefined once the request is handed over. Outcomes
 * arrive later: through the event bus, which `registerApp` connects, and for a payment also
 * through the callback given with it.
 */
import { eventBus } from '@/app/eventBus';

import { onNativeEvent } from '../nativeEvents';

import { share } from './share';
import type { WechatImage, WechatSdk } from './WechatSdk';

/** The native module. */
export interface WXPayManager {
  registerApp(id: string): void;
  sendWechatReq(request: unknown): void;
  sendWechatPayReq(
    partnerId: string,
    prepayId: string,
    nonceStr: string,
    timeStamp: string,
    signedPackage: string,
    sign: string,
    result: (value: unknown) => void,
  ): void;
  jumpToMiniProgram(id: string, path: string): void;
  shareImage(image: WechatImage): void;
  shareWebpage(page: object): void;
}

/** The module tells outcomes by events of its own; the screens listen to the app's bus. */
function relayOutcomes(): void {
  onNativeEvent<string>('WXPayManager', 'returnRNData', (result) =>
    eventBus.emit('onSigned', result),
  );
  // One payment outcome goes out under two names, `onWeiXinPayOver` first; a listener to both
  // hears it twice.
  onNativeEvent<string>('WXPayManager', 'returnpayinfo', (result) => {
    eventBus.emit('onWeiXinPayOver', result);
    eventBus.emit('customizedBus', result);
  });
}

export const wechatIos = (sdk: WXPayManager): WechatSdk => ({
  registerApp(id) {
    // The relays are set up before the module is registered, so no outcome can come ahead of its
    // listener.
    relayOutcomes();
    sdk.registerApp(id);
  },

  async onSigned(request) {
    sdk.sendWechatReq(request);
    return undefined;
  },

  async onPay(order, onResult) {
    // `package` is a reserved word in modules and needs another name here. The next call takes six
    // strings by position, so the compiler would not notice two that changed places.
    const { partnerId, prepayId, nonceStr, timeStamp, package: signedPackage, sign } = order;
    sdk.sendWechatPayReq(partnerId, prepayId, nonceStr, timeStamp, signedPackage, sign, (result) =>
      onResult?.(result),
    );
    return undefined;
  },

  toWXMiniProgram: async (id, path) => sdk.jumpToMiniProgram(id, path),
  shareImage: (image) => share(() => sdk.shareImage(image)),
  shareWebpage: (title, description, thumbImageUrl, webpageUrl, scene) =>
    share(() => sdk.shareWebpage({ title, description, thumbImageUrl, webpageUrl, scene })),
  shareMiniProgram: async () => {},
});
