/*
 * Shows the rider's points, tickets and coupons side by side, each a button to its own page. One
 * table holds what differs between them, and a single template draws them all.
 */
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../parts/looks';

import type { WalletState } from './Wallet';

/**
 * Picked from WalletState, so the types follow the wallet's own. A count is undefined until it is
 * known.
 */
type Props = Pick<WalletState, 'myPoints' | 'ticketCount' | 'couponCount'>;

export function CountsBar({ myPoints, ticketCount, couponCount }: Props) {
  const { cakes, tickets, free } = imgs.TicketGet;
  // The order here is the order on screen. "as const" keeps each route a literal type, which the
  // typed navigation needs, instead of widening it to string.
  const entries = [
    { picture: cakes, label: '积分', count: myPoints, unit: '', route: 'IntegralDetails' },
    {
      picture: tickets,
      label: '电子客票',
      count: ticketCount,
      unit: '张',
      route: 'ElectronicTicket',
    },
    { picture: free, label: '优惠券', count: couponCount, unit: '张', route: 'UserCouponsPage' },
  ] as const;
  // The route is also the key, so no two entries may share one. Three tickets show as 3张 and are
  // read out as 电子客票，3张; none show as 0张, while an unknown count shows "--".
  return (
    <View style={styles.bar}>
      {entries.map(({ picture, label, count, unit, route }) => (
        <Button
          key={route}
          label={count === undefined ? label : `${label}，${count}${unit}`}
          onPress={() => routerHelper.navigate(route)}
          style={styles.entry}
        >
          <Mark source={picture} width={s(26)} />
          <View>
            <Text style={looks.note}>{label}</Text>
            <Text style={looks.name}>{count === undefined ? '--' : `${count}${unit}`}</Text>
          </View>
          <Mark source={imgs.common.arrow_right2} width={s(10)} />
        </Button>
      ))}
    </View>
  );
}

/**
 * The entries share out only the spare width, each starting from the width of its content, so one
 * with a long count ends up wider.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderRadius: s(12), backgroundColor: colors.surface },
  entry: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(5),
    paddingVertical: s(12),
  },
});
