import { StyleSheet } from 'react-native';

import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { refundApplyInfo } from '@/api/universal';
import { showDialog, type Dialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

/** A refund in one of these states has come to its end. */
const ENDED = [40, 50, 80, 90, 100, 110, 120, 130];

const BLOCKED = '您有正在退款的申请\n暂时不能进行充值操作';

/**
 * Lets a rider on to a top-up, unless the wallet's balance is being refunded. A screen that has
 * dialogs of its own says how to `ask`.
 */
export async function UnAddMoney(
  onOk?: () => void,
  onBlocked?: () => void,
  ask: (dialog: Dialog) => void = showDialog,
): Promise<void> {
  const answer = await answerOf(refundApplyInfo({ state: -1, current: 1, size: 1 }));
  if (answer?.code !== SUCCESS) return;
  const refunds = answer.data?.records ?? [];
  const running = refunds.some(({ state }) => !ENDED.some((ended) => sameCode(ended, state)));
  if (!running) return onOk?.();
  ask({
    title: '不能充值',
    content: <Text style={styles.text}>{BLOCKED}</Text>,
    spoken: BLOCKED,
    buttons: [{ text: '知道了', onPress: onBlocked }],
  });
}

const styles = StyleSheet.create({
  text: { fontSize: s(15), lineHeight: s(24), textAlign: 'center' },
});
