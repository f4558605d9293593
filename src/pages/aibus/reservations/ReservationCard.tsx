/*
 * Draws one reservation as a card with its line, status and facts, and two buttons beneath that
 * depend on the status. The status from getOrderStatus picks the badge, the spoken label and the
 * buttons. The card itself and its "查看订单" button both open the detail screen, while cancelling and
 * booking again are left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import type { UserPlan } from '@/api/driverlessRecords';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { shortName } from '../lines/lineTexts';
import { StatusBadge } from '../shared/StatusBadge';
import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';
import { readName } from '../shared/person';

import { openDetail } from './openDetail';
import { getOrderStatus, statusNames } from './reservation';
import { isBoardingTime } from './times';

interface Props {
  plan: UserPlan;
  /**
   * Offered only while the reservation is waiting.
   */
  onCancel: () => void;
  /**
   * Offered once it is ridden or cancelled.
   */
  onBookAgain: () => void;
}

/**
 * The clock is read while drawing, so the button changes only when the card is drawn again. For an
 * 08:00 departure it is enabled between 07:50 and 08:10, both bounds excluded.
 */
const isBoardingNow = ({ beginTime }: UserPlan) => isBoardingTime(beginTime, Date.now());

export function ReservationCard({ plan, onCancel, onBookAgain }: Props) {
  const status = getOrderStatus(plan);
  const name = shortName(plan.lineName);
  // Used for both the visible lines and the spoken label. Each text is also its line's React key,
  // and the differing prefixes keep the keys apart even when values are missing.
  const facts = [
    `订单号：${plan.resId ?? ''}`,
    `乘车时间：${formatTime(plan.beginTime, 'YYYY年MM月DD日 HH:mm')}`,
    `乘车人：${(plan.userNames ?? []).map((one) => `${readName(one)} `).join('')}`,
    `车辆号:${plan.busNo ?? ''}`,
  ];
  const open = () => openDetail(plan);
  return (
    <View style={styles.place}>
      <Button
        label={[name, statusNames[status], ...facts].join('，')}
        onPress={open}
        style={[look.card, styles.card]}
      >
        <Text style={look.name}>{name}</Text>
        <StatusBadge text={statusNames[status]} isBlue={status === 'waiting'} grey="#EBEBEB" />
        {facts.map((fact) => (
          <Text key={fact} style={look.detail}>
            {fact}
          </Text>
        ))}
      </Button>
      {status === 'waiting' ? (
        <View style={look.cardButtons}>
          <BlueButton title="查看订单" small disabled={!isBoardingNow(plan)} onPress={open} />
          <BlueButton title="取消预约" small plain onPress={onCancel} />
        </View>
      ) : (
        <View style={look.cardButtons}>
          <BlueButton title="查看订单" small plain onPress={open} />
          <BlueButton title="再次预约" small onPress={onBookAgain} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: s(15), marginTop: s(12) },
  card: { paddingBottom: s(60) },
});
