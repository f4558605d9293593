import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OfflineTakeCode } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { giftsLeft, pickUpNotice } from './pickUp';

interface Props {
  code: OfflineTakeCode;
  /** Side of the QR code. */
  size?: number;
  /** Stands between the code and its deadline: notes or rules. */
  children?: ReactNode;
  /** Says why there is no code to show. */
  noticeOf?: typeof pickUpNotice;
  /** In the place of the deadline and the gifts left; null for nothing. */
  footer?: ReactNode;
}

/** The inside of a pick-up dialog: the code while it can be used, else why not. */
export function PickUpContent({ code, size = s(180), children, ...props }: Props) {
  const { noticeOf = pickUpNotice, footer = <GiftStock code={code} /> } = props;
  const notice = noticeOf(code);
  if (notice) {
    return (
      <View style={styles.content}>
        <Mark source={imgs.razodeCar.no_data} width={s(160)} />
        <Text style={styles.notice}>{notice}</Text>
      </View>
    );
  }
  return (
    <View style={styles.content}>
      <QrCode text={code.takeRelTypeName} size={size} />
      {children}
      {footer}
    </View>
  );
}

interface StockProps {
  code: OfflineTakeCode;
  timeForm?: string;
  /** What stands before and after the number of gifts. */
  wording?: [string, string];
}

/** Until when a gift can be picked up, and how many are left. */
export function GiftStock({ code, timeForm = 'YYYY年MM月DD日HH:mm:ss', wording }: StockProps) {
  const [before, after] = wording ?? ['还剩', '福袋'];
  const deadline = formatTime(code.findTime, timeForm);
  return (
    <>
      {!!deadline && <Text style={styles.line}>截止到 {deadline}</Text>}
      <Text style={styles.line}>
        {before}
        <Text style={styles.left}>{giftsLeft(code)}个</Text>
        {after}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, alignSelf: 'stretch', alignItems: 'center', gap: s(4) },
  notice: { fontSize: s(16), color: colors.secondaryText },
  line: { fontSize: s(13), textAlign: 'center', color: colors.secondaryText },
  left: { fontWeight: 'bold', color: colors.primary },
});
