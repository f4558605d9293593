/*
 * Passes WeChat calls to a native module whose methods return promises, so each answer comes back
 * to the caller directly. Everything but `registerApp` goes through `withWechat`, which asks the
 * module for support first and otherwise shows a toast and gives undefined.
 */
import { settings } from '@/app/settings/settings';
import { toastUtil } from '@/components/overlay/toast';

import { share } from './share';
import type {
  WechatImage,
  WechatPayOrder,
  WechatPayResult,
  WechatSdk,
  WechatSignResult,
} from './WechatSdk';

/** The native module. */
export interface WechatMoudle {
  registerApp(id: string): void;
  isSupported(): Promise<boolean>;
  onSigned(request: unknown): Promise<WechatSignResult>;
  onPay(order: WechatPayOrder): Promise<WechatPayResult>;
  jumpToMiniProgram(id: string, path: string): Promise<void>;
  shareImage(image: WechatImage): Promise<void>;
  shareWebpage(page: object): Promise<void>;
  shareMiniProgram(program: object): Promise<void>;
}

export function wechatAndroid(sdk: WechatMoudle): WechatSdk {
  /** Does what only an installed WeChat can do. */
  async function withWechat<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
    // A failed check counts as no WeChat. The `catch` covers the check alone, so a failure of
    // `work` itself still reaches the caller. `work` is a function so that nothing native starts
    // before the answer.
    if (await sdk.isSupported().catch(() => false)) return work();
    toastUtil.message('找不到微信应用，请安装最新版微信');
    return undefined;
  }

  return {
    registerApp: (id) => sdk.registerApp(id),
    onSigned: (request) => withWechat(() => sdk.onSigned(request)),
    onPay: (order) => withWechat(() => sdk.onPay(order)),
    toWXMiniProgram: (id, path) => withWechat(() => sdk.jumpToMiniProgram(id, path)),

    shareImage: (image) => withWechat(() => share(() => sdk.shareImage(image))),

    shareWebpage: (title, description, thumbImageUrl, webpageUrl, scene) =>
      withWechat(() =>
        share(() => sdk.shareWebpage({ title, description, thumbImageUrl, webpageUrl, scene })),
      ),

    shareMiniProgram: (title, userName, thumbImageUrl, scene) =>
      withWechat(() => {
        // Read at each call, so the page in the settings at that moment is sent.
        const webpageUrl = settings.pages.miniProgramFallback;
        return sdk.shareMiniProgram({ title, userName, webpageUrl, thumbImageUrl, scene });
      }),
  };
}
