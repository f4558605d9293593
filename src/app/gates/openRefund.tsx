import { StyleSheet } from 'react-native';

import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { refundApplyInfo, type BalanceRefundApplication } from '@/api/universal';
import type { Dialog, DialogButton } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

const RefundFinishedStates = [40, 50, 80, 90, 100, 110, 120, 130];

/** An application is open in any other state, and without one. */
export const isOpenApplication = ({ state }: Pick<BalanceRefundApplication, 'state'>): boolean =>
  !RefundFinishedStates.some((finished) => sameCode(finished, state));

/**
 * Whether the wallet's balance is being refunded, which stops every top-up. Only the newest
 * application decides. Nothing where the server did not say.
 */
export async function isRefundOpen(): Promise<boolean | undefined> {
  const answer = await answerOf(refundApplyInfo({ state: -1, current: 1, size: 1 }));
  if (answer?.code !== SUCCESS) return undefined;
  const newest = answer.data?.records?.[0];
  return !!newest && isOpenApplication(newest);
}

const BLOCKED = '您有正在退款的申请\n暂时不能进行充值操作';

export const topUpBlocked = (button: DialogButton): Dialog => ({
  title: '不能充值',
  content: <Text style={styles.text}>{BLOCKED}</Text>,
  spoken: BLOCKED,
  buttons: [button],
});

const styles = StyleSheet.create({
  text: { fontSize: s(15), lineHeight: s(24), textAlign: 'center' },
});
