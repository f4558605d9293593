import { settings } from '@/app/settings/settings';

import { qiyuanAccount } from './qiyuanAccount';
import { pageOutside } from './vendorPage';

/** The gateway hears of a payment or a signing from the vendor, not from the app. */
async function reportPaid(order: string): Promise<boolean> {
  try {
    const answer = await fetch(`${settings.gateway}/standin/paid`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ order }),
    });
    return ((await answer.json()) as { code: string }).code === '9000';
  } catch {
    return false;
  }
}

/** The vendor's payment page. An order that the gateway doesn't know can't be paid. */
export async function payOrder<Answer>(
  vendor: string,
  order: string,
  answers: { paid: Answer; cancelled: Answer; failed: Answer },
): Promise<Answer> {
  const { paid, cancelled, failed } = answers;
  const answer = await pageOutside(vendor, order, {
    支付成功: paid,
    取消: cancelled,
    失败: failed,
  });
  return answer === paid && !(await reportPaid(order)) ? failed : answer;
}

/** The vendor's page for a password-free agreement, which waits at the gateway or in 岐原's SDK. */
export async function signAgreement<Answer>(
  vendor: string,
  agreement: string,
  answers: { signed: Answer; cancelled: Answer; failed: Answer },
): Promise<Answer> {
  const { signed, cancelled, failed } = answers;
  const outcomes = { 签约成功: signed, 取消: cancelled, 失败: failed };
  const answer = await pageOutside(vendor, '开通免密支付', outcomes);
  if (answer !== signed || qiyuanAccount.sign(agreement)) return answer;
  return (await reportPaid(agreement)) ? signed : failed;
}
