/*
 * Builds the two dialogs of the refund page as descriptions for the caller to show. One collects a
 * remark and submits an application; the other shows an application's details and progress, with a
 * cancel button while it can be withdrawn. Neither talks to the server itself: that work comes in
 * as callbacks.
 */
import { Keyboard, StyleSheet, View } from 'react-native';

import type { BalanceRefundApplication } from '@/api/universal';
import type { Dialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { RefundProgress } from './RefundProgress';
import { canWithdraw, detailLines, refundStateOf } from './refundStates';

interface Application {
  remark: string;
  onRemark: (text: string) => void;
  onSubmit: () => Promise<void>;
}

const RULES = ['1. 退款为全额退款', '2. 退款时您将不能使用钱包继续乘车'];

/**
 * Each line is its own key, so the lines of one dialog must differ.
 */
const drawLines = (lines: string[]) =>
  lines.map((line) => (
    <Text key={line} style={styles.line}>
      {line}
    </Text>
  ));

/**
 * The remark only seeds the field as its default value. Typed text goes out through onRemark, so
 * the caller can offer it again when the dialog is next opened.
 */
export const applyDialog = ({ remark, onRemark, onSubmit }: Application): Dialog => ({
  title: '申请退款',
  content: (
    <View style={styles.lines}>
      {drawLines([...RULES, '备注：'])}
      <TextField
        label="备注"
        placeholder="请填写备注信息以，以便加快您的退款速度（255字符以内）"
        defaultValue={remark}
        onChangeText={onRemark}
        multiline
        style={styles.remark}
      />
    </View>
  ),
  spoken: RULES.join('，'),
  buttons: [{ text: '等等' }, { text: '提交申请', primary: true, onPress: onSubmit }],
  dismissible: true,
  // Return adds a line in a multiline field, so a tap beside the dialog puts the keyboard away.
  onPressBeside: () => Keyboard.dismiss(),
});

export const detailDialog = (
  application: BalanceRefundApplication,
  onWithdraw: () => Promise<void>,
): Dialog => ({
  title: '退款详情',
  content: (
    <View style={styles.lines}>
      {drawLines(detailLines(application))}
      <RefundProgress refundState={refundStateOf(application)} />
    </View>
  ),
  buttons: [
    ...(canWithdraw(application) ? [{ text: '取消申请', onPress: onWithdraw }] : []),
    { text: '关闭', primary: true },
  ],
  dismissible: true,
});

const styles = StyleSheet.create({
  lines: { gap: s(8) },
  line: { fontSize: s(14) },
  remark: {
    height: s(100),
    padding: s(10),
    borderRadius: s(8),
    fontSize: s(14),
    textAlignVertical: 'top',
    backgroundColor: colors.background,
  },
});
