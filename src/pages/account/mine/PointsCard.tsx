/*
 * Draws one row of the tab: a way to the wallet tab, the balance, the rules, and either a sign-in
 * button or a picture saying that it is done. It keeps no state, so what it shows follows from the
 * props alone. Taps go back to the parent through callbacks, except the first icon, which emits
 * `changeMyTab` on the event bus itself.
 */
import { Image, StyleSheet, View } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { MineCard } from './MineCard';

/**
 * Undefined `points` are drawn as '--', while 0 is drawn as 0, since `??` replaces only null and
 * undefined. In the spoken label `join` turns undefined into nothing: 120 gives '我的积分，120',
 * undefined gives '我的积分，'.
 */
interface Props {
  /** Nothing while it is unknown. */
  points?: number;
  /**
   * When false, an image without a press handler takes the button's place, so `onSignIn` can't be
   * called from here.
   */
  maySignIn: boolean;
  onPoints: () => void;
  onRules: () => void;
  onSignIn: () => Promise<void>;
}

/**
 * Goes out as `index` of `changeMyTab`; whoever handles that event must number its tabs the same
 * way.
 */
const WALLET_TAB = 2;

/** What the rider has earned, and the sign-in of the day. */
export const PointsCard = ({ points, maySignIn, onPoints, onRules, onSignIn }: Props) => (
  <MineCard>
    <View style={styles.row}>
      <Icon
        source={imgs.integral.points}
        label="去积分中心"
        onPress={() => eventBus.emit('changeMyTab', { index: WALLET_TAB })}
        width={s(44)}
      />
      <Button label={['我的积分', points].join('，')} onPress={onPoints} style={styles.balance}>
        <Text style={styles.caption}>我的积分</Text>
        <Text style={styles.points}>{points ?? '--'}</Text>
      </Button>
      <Button label="规则" onPress={onRules} style={styles.rules} textStyle={styles.caption} />
      {maySignIn ? (
        <Icon
          source={imgs.integral.singin}
          label="签到"
          onPress={onSignIn}
          width={s(72)}
          height={s(28)}
        />
      ) : (
        <Image
          source={imgs.mine.readySingIn}
          aria-label="已签到"
          accessible
          style={styles.signedIn}
        />
      )}
    </View>
  </MineCard>
);

/**
 * `signedIn` has the same 72 by 28 as the sign-in icon, so the row keeps its layout when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  balance: { flex: 1, minHeight: s(44), justifyContent: 'center' },
  caption: { fontSize: s(13), color: colors.secondaryText },
  points: { fontSize: s(20), fontWeight: 'bold', color: colors.primary },
  rules: { minWidth: s(44), minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  signedIn: { width: s(72), height: s(28) },
});
