import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RideCode } from '@/api/rideCode';
import { imgs } from '@/assets/imgs';
import { useCode } from '@/codes/useCode';
import { blockScreenshots } from '@/codes/whileShown';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CodeCard } from '../shared/CodeCard';
import { PayBar } from '../shared/PayBar';

import { nothingYet, ticketCodes } from './ticketCodes';
import { ticketKind } from './ticketKind';
import { TicketSquare } from './TicketSquare';

interface Props {
  /** The account that the page was opened for: it becomes the default. */
  cardNo?: string;
  /** There is an account to use tickets with. */
  isOpen: boolean;
  /** The rider has chosen an account, which ends the opener's wish. */
  onChoose: () => void;
}

/** The codes of the rider's tickets. */
export function TicketCodeCard({ cardNo, isOpen, onChoose }: Props) {
  const tickets = useCode(
    (screen, draw) => ticketCodes(screen, draw, { cardNo, onChoose }),
    nothingYet,
  );
  useEffect(blockScreenshots, []);

  const { accounts, account, code, trouble, inspection } = tickets;
  const refresh = (
    <Icon source={imgs.newYear.refresh_icon} label="刷新" onPress={tickets.refresh} width={s(20)} />
  );
  return (
    <>
      <CodeCard title="澈港公交" action={isOpen && refresh}>
        <TicketSquare
          hex={isOpen ? code?.qrcode : undefined}
          inspection={isOpen ? inspection : undefined}
          trouble={trouble}
        />
        {isOpen && !trouble && code && <Validity code={code} />}
      </CodeCard>
      {accounts.length > 0 && <PayBar way={ticketKind(account)} onPress={tickets.offerAccounts} />}
    </>
  );
}

/** From when until when a ticket's code is valid. */
const Validity = ({ code: { startTime, endTime } }: { code: RideCode }) => (
  <View style={styles.times}>
    <Text style={styles.time}>开始时间：{startTime}</Text>
    <Text style={styles.time}>结束时间：{endTime}</Text>
  </View>
);

const styles = StyleSheet.create({
  times: { gap: s(4), paddingBottom: s(16) },
  time: { fontSize: s(14), color: colors.secondaryText },
});
