/*
 * Shows one fee of an order with a button to pay it. Until `isFeePaid` holds, the button repeats
 * the amount to be charged; afterwards it is disabled.
 */
import { StyleSheet, View } from 'react-native';

import type { CharterOrderFee } from '@/api/charterRecords';
import { Text } from '@/components/Text';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';
import { yuan } from '../priceList';

import { isFeePaid } from './orderStates';

/**
 * Keeps no paid state of its own, so it changes to '已支付' only when the parent passes a fee that
 * was loaded anew.
 */
export const FeeCard = ({ fee, onPay }: { fee: CharterOrderFee; onPay: () => void }) => (
  <View style={[look.card, styles.card]}>
    <View style={look.row} accessible>
      <Text style={styles.info}>{fee.info}</Text>
      <Text style={look.price}>{yuan(fee.money)}</Text>
    </View>
    <UIButton
      title={isFeePaid(fee) ? '已支付' : `费用无误，立即支付 ${yuan(fee.money)}元`}
      disabled={isFeePaid(fee)}
      onPress={onPay}
      containerStyle={styles.button}
      titleStyle={styles.title}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: s(12), padding: s(16) },
  info: { flex: 1, fontSize: s(15) },
  button: { width: '100%', height: s(44) },
  title: { fontSize: s(15) },
});
