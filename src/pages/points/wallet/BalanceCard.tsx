/*
 * Shows the rider's balance over a picture, with a way into the wallet and one to top up. Both
 * taps pass through checks before they navigate, and both read the user from the store at that
 * moment, so they go by the user stored now and not by one from an earlier render.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { authorised } from '@/app/gates/authorised';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { UnAddMoney } from '@/app/gates/UnAddMoney';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { looks } from '../parts/looks';

/** The wallet is for verified riders who have authorised the app. */
async function openWallet(): Promise<void> {
  // The checks are nested: authorised runs only with the user that RealNameCheck hands on, and the
  // wallet opens only from the innermost callback.
  await RealNameCheck(await store.get('userInfo'), (user) =>
    authorised(user, () => {
      // Both events go out before the navigation, and only once the two checks have let the rider
      // through.
      eventBus.emit('addMoney');
      eventBus.emit('canAddMoney');
      routerHelper.navigate('WalletOld');
    }),
  );
}

/** A top-up is for verified riders whose balance is not being refunded. */
async function openTopUp(): Promise<void> {
  // UnAddMoney reports by calling back, so the flag turns that into something to test after the
  // wait. If the callback has not run by then, it stays false and nothing opens.
  let isFree = false;
  await UnAddMoney(() => (isFree = true));
  if (!isFree) return;
  await RealNameCheck(await store.get('userInfo'), () => routerHelper.navigate('RechargePage'));
}

/**
 * While the balance is unknown the card shows "--" and the button's label leaves the amount out. A
 * balance of 0 is shown as 0, since only a missing value is replaced; 12.5 is read out as 余额12.5元.
 */
export function BalanceCard({ money }: { money: Numeric | undefined }) {
  const { redGradient, redHorse, toRight, orangeGradient } = imgs.TicketGet;
  return (
    <View style={styles.card}>
      <Image source={redGradient} style={styles.ground} resizeMode="stretch" />
      <Mark source={redHorse} width={s(88)} style={styles.horse} />
      <Text style={styles.label}>我的余额 （元）</Text>
      <View style={looks.row}>
        <Button
          label={money === undefined ? '余额' : `余额${money}元`}
          onPress={openWallet}
          style={styles.balance}
        >
          <Text style={styles.money}>{money ?? '--'}</Text>
          <Mark source={toRight} width={s(16)} />
        </Button>
        <Icon
          source={orangeGradient}
          label="充值"
          onPress={openTopUp}
          width={s(60)}
          height={s(20)}
        />
      </View>
    </View>
  );
}

/**
 * The ground and the horse are positioned absolutely, so they take no room in the column; being
 * drawn first, they lie beneath the texts and buttons.
 */
const styles = StyleSheet.create({
  card: { height: s(130), justifyContent: 'center', gap: s(6) },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  horse: { position: 'absolute', top: s(21), right: s(14) },
  label: { marginLeft: s(20), fontSize: s(14), color: colors.surface },
  balance: { flexDirection: 'row', alignItems: 'center', gap: s(2), marginLeft: s(20) },
  money: { fontSize: s(34), fontWeight: 'bold', color: colors.surface },
});
