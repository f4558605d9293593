import { settings } from '@/app/settings/settings';
import { toastUtil } from '@/components/overlay/toast';
import { openAddress } from '@/platform/openAddress';
import { OS } from '@/platform/os';
import { isWebAddress, originOf } from '@/utils/webAddress';

/** A link that the web view does not load. */
export interface OutsideLink {
  /** What the system is to open, if anything. */
  opens?: string;
  /** Told where it can't. */
  failure?: string;
}

/** Gives nothing for a link that loads in the web view. */
export type LinkRule = (address: string, os: typeof OS) => OutsideLink | undefined;

const WECHAT_PAY = 'weixin://wap/pay?';
const WECHAT_BUSINESS = 'weixin://dl/business/?';
const ALIPAY = 'alipay';

export const pageLinks: LinkRule = (address) => {
  if ([WECHAT_PAY, WECHAT_BUSINESS, ALIPAY].some((start) => address.startsWith(start))) {
    return { opens: address };
  }
  const [scheme = ''] = address.split('//');
  return scheme.includes('amap') ? { opens: address, failure: '未找到高德app' } : undefined;
};

/** An iPhone returns from a pay app to whoever the link names. */
export const shopLinks: LinkRule = (address, os) => {
  const rewritten = (from: string, to: string) => ({
    opens: os === 'ios' ? address.replace(from, () => to) : address,
  });
  if (address.startsWith(ALIPAY)) return rewritten('alipays', settings.alipayReturnScheme);
  if (!address.startsWith(WECHAT_PAY)) return undefined;
  return rewritten(settings.shopPayCallbackUrl, settings.wxPayCallbackUrl);
};

/** On iOS the mall's WeChat payments are the native side's. */
export const mallLinks: LinkRule = (address, os) =>
  os === 'ios' && address.startsWith(WECHAT_PAY) ? {} : shopLinks(address, os);

async function openOutside({ opens, failure }: OutsideLink): Promise<void> {
  if (opens && !(await openAddress(opens)) && failure) toastUtil.message(failure);
}

/** Hands a link to its app where the rule says so. Tells whether the web view is to load it. */
export function followLink(rule: LinkRule, address: string): boolean {
  const outside = rule(address, OS);
  if (outside) void openOutside(outside);
  return !outside;
}

/** Where the mall's pay page wants the rider to come back to. */
export function returnAddressOf(address: string): string | undefined {
  const origin = originOf(address);
  if (!origin || origin !== originOf(settings.shopPayHost)) return undefined;
  try {
    const back = decodeURIComponent(address.split('orig_url=')[1] ?? '');
    return isWebAddress(back) ? back : undefined;
  } catch {
    return undefined;
  }
}
