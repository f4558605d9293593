import type { RichTextKey } from '@/api/universal';

export interface Agreement {
  link: string;
  article: RichTextKey;
}

/** The agreements by the number that the server gives them. */
export const agreements: Record<number, Agreement> = {
  1: {
    link: '《服务协议》',
    article: { name: '用户协议', module: '设置', page: '用户协议' },
  },
  2: {
    link: '《隐私协议》',
    article: { name: '隐私政策', module: '设置', page: '用户协议' },
  },
  3: {
    link: '《未成年隐私协议》',
    article: { name: '未成年隐私协议', module: '设置', page: '未成年隐私协议' },
  },
};
