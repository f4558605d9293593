/*
 * Pairs the label of each agreement with the key of the rich text it opens, as one list of three
 * in a fixed order.
 */
import type { RichTextKey } from '@/api/universal';

interface AgreementLink {
  label: string;
  article: RichTextKey;
}

/** What every account agrees to. */
export const accountAgreements: AgreementLink[] = [
  {
    label: '《隐私协议》',
    article: { name: '隐私政策', module: '设置', page: '用户协议' },
  },
  {
    label: '《用户协议》',
    article: { name: '用户协议', module: '设置', page: '用户协议' },
  },
  {
    label: '《未成年隐私协议》',
    article: { name: '未成年隐私协议', module: '设置', page: '未成年隐私协议' },
  },
];
