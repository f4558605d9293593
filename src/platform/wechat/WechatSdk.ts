export interface WechatPayOrder {
  appId: string;
  partnerId: string;
  prepayId: string;
  /** "Sign=WXPay" */
  package: string;
  nonceStr: string;
  timeStamp: string;
  sign: string;
}

/** `errCode` 0: paid. */
export interface WechatPayResult {
  errCode: number;
  errStr?: string;
}

/** `code` "9000": signed. */
export interface WechatSignResult {
  code: string;
  errStr?: string;
}

/** 0: a chat. 1: the rider's moments. */
export type WechatScene = 0 | 1;

export interface WechatImage {
  imageUrl: string;
  scene: WechatScene;
}

/**
 * The WeChat SDK. On Android outcomes come back from the call; nothing comes back where WeChat is
 * missing, and the rider has been told. On iOS they come as events of the app's bus.
 */
export interface WechatSdk {
  /** Runs once, at start-up. */
  registerApp(id: string): void;
  /** Signs a password-free agreement; `request` comes from the gateway. iOS: event `onSigned`. */
  onSigned(request: unknown): Promise<WechatSignResult | undefined>;
  /** iOS: events `onWeiXinPayOver` and `customizedBus`, and `onResult` where it is given. */
  onPay(
    order: WechatPayOrder,
    onResult?: (result: unknown) => void,
  ): Promise<WechatPayResult | undefined>;
  toWXMiniProgram(id: string, path: string): Promise<void>;
  /** A picture by its address or as a data address. Its outcome is not told, and it never fails. */
  shareImage(image: WechatImage): Promise<void>;
  /** A link. Its outcome is not told, and it never fails. */
  shareWebpage(
    title: string,
    description: string,
    thumbImageUrl: string,
    webpageUrl: string,
    scene: WechatScene,
  ): Promise<void>;
  /** Android only. */
  shareMiniProgram(
    title: string,
    userName: string,
    thumbImageUrl: string,
    scene: WechatScene,
  ): Promise<void>;
}
