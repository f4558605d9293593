/*
 * Draws one refund application in a list: what it concerns, its status, when it was filed, the
 * amount and a link to the details. The codes of the record are first turned into words by the
 * shared refund helpers, and opening is left to the caller through `onOpen`.
 */
import { StyleSheet, View } from 'react-native';

import type { RideRefundApplication } from '@/api/rideRefund';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { refundStatusOf } from '../shared/refundStatuses';
import { fullTime, kindOf } from '../shared/refundWords';
import { fieldStyles } from '../shared/Section';
import { StatusTag } from '../shared/StatusTag';

interface Props {
  application: RideRefundApplication;
  onOpen: () => void;
}

/**
 * Maps the kind of application to the heading and to the record field that holds its number: kind
 * 1 shows the trip's order number, kind 2 the card number. An empty number is drawn as a dash.
 */
const subjects = {
  1: { label: '行程单号', field: 'outTradeNo' },
  2: { label: '实体卡号', field: 'cardNo' },
} as const;

export function ApplicationCard({ application, onOpen }: Props) {
  // For a type without a known kind the whole head is left out, status tag included; the status
  // word then remains in the spoken label of the link.
  const kind = kindOf(application.refundApplyTradeType);
  const status = refundStatusOf(application.refundStatus);
  // An empty result drops the row of the filing time.
  const time = fullTime(application.refundApplyTime);
  return (
    <View style={styles.card}>
      {kind && (
        <View accessible style={styles.head}>
          <View style={styles.line}>
            <Text style={styles.label}>{subjects[kind].label}</Text>
            <StatusTag status={status} />
          </View>
          <Text style={styles.number}>{application[subjects[kind].field] || '-'}</Text>
        </View>
      )}
      {!!time && <Figure label="申请时间" value={time} />}
      <View style={styles.line}>
        <Figure label="申请金额" value={application.refundPayMoney} />
        <Button
          label={['查看申请记录', status.word, time].join('，')}
          role="link"
          onPress={onOpen}
          style={fieldStyles.linkArea}
        >
          <Text style={fieldStyles.link}>查看申请记录 〉</Text>
        </Button>
      </View>
    </View>
  );
}

/**
 * Being accessible as a whole, the label and its value are read out together.
 */
const Figure = ({ label, value }: { label: string; value: string }) => (
  <View accessible>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: s(10), padding: s(14), borderRadius: s(12), backgroundColor: colors.surface },
  head: {
    paddingBottom: s(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: s(12), color: colors.faintText },
  number: { fontSize: s(16), color: '#000000' },
  value: { fontSize: s(14), fontWeight: 'bold', color: '#000000' },
});
