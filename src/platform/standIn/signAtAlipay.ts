import { pageOutside } from './vendorPage';

/** Alipay's page for an agreement that another SDK wants signed. Fails unless the rider signs. */
export async function signAtAlipay(agreement: string): Promise<void> {
  const outcomes = { 签约成功: true, 取消: false, 失败: false };
  if (!(await pageOutside('支付宝', agreement, outcomes))) throw new Error('签约未完成');
}
