/*
 * Shows the prizes just won on a card over a dimmed backdrop. The backdrop, the button and the
 * overlay's own close request all end in `closeFun`, so a caller that wants to do something on
 * leaving does it there. The overlay's label joins the title and the prize names, so a screen
 * reader can tell the whole result at once. The card's plain parts let touches fall through to the
 * backdrop, and only the button takes its own.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { sameCode } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { Backdrop } from './Backdrop';
import { Dimmed } from './overlay/Dimmed';
import { Overlay } from './overlay/Overlay';
import { Text } from './Text';
import { colors } from './theme';
import { UIButton } from './UIButton';

/**
 * `prizeId` and `prizeNameList` are matched by index. The number of tiles follows `prizeId`, so a
 * type without a name still gets a tile, with no text under its picture.
 */
interface Props {
  modalVisible: boolean;
  /** Every way out. */
  closeFun: () => void;
  /** The header congratulates, in place of telling of a sign-in. */
  congratulations?: boolean;
  /** The type of each prize. */
  prizeId: Numeric[];
  /** Their names, in the same order. */
  prizeNameList: string[];
  /** The button leads to the prizes. */
  prize?: boolean;
}

/**
 * The prize type that gets the points icon; other types get the ticket picture.
 */
const POINTS = 0;

/** Tells the rider what they have just won. A tap anywhere closes it. */
export function SignInPrizeModal({ modalVisible, closeFun, prizeId, ...props }: Props) {
  if (!modalVisible) return null;
  const { congratulations, signInSuccess } = imgs.integral;
  const title = props.congratulations ? '恭喜获得' : '签到成功';
  return (
    <Overlay label={`${title}，${props.prizeNameList.join('，')}`} onRequestClose={closeFun}>
      <Dimmed deep>
        <Backdrop onPress={closeFun} isSpoken />
        <View style={styles.card} pointerEvents="box-none">
          <View pointerEvents="none">
            <Image
              source={props.congratulations ? congratulations : signInSuccess}
              style={styles.header}
              alt={title}
              aria-label={title}
            />
            <View style={styles.prizes}>
              {prizeId.map((type, index) => (
                <PrizeTile key={index} type={type} name={props.prizeNameList[index]} />
              ))}
            </View>
          </View>
          <UIButton
            title={props.prize ? '查看奖品' : '好的'}
            onPress={closeFun}
            containerStyle={styles.button}
          />
          <View pointerEvents="none">
            <Text style={styles.note}>奖励预计在2小时内到账</Text>
          </View>
        </View>
      </Dimmed>
    </Overlay>
  );
}

/**
 * One prize: its icon lies over the fireworks, its name below. The type goes through `sameCode`
 * because a `Numeric` need not be a plain number.
 */
const PrizeTile = ({ type, name }: { type: Numeric; name?: string }) => (
  <View style={styles.tile}>
    <Image source={imgs.integral.fireworks} style={styles.fireworks} />
    <Image
      source={sameCode(type, POINTS) ? imgs.integral.integralIcon : imgs.TicketGet.tickets2}
      style={styles.icon}
      resizeMode="contain"
    />
    <Text style={styles.name}>{name}</Text>
  </View>
);

/**
 * The icon is taken out of the layout and sits in the middle of the fireworks: (80 - 32) / 2 gives
 * its top of 24, and the tile's `alignItems` centres it across.
 */
const styles = StyleSheet.create({
  card: {
    width: s(300),
    alignItems: 'center',
    paddingBottom: s(16),
    borderRadius: s(14),
    backgroundColor: colors.surface,
  },
  header: { width: s(300), height: s(130) },
  prizes: {
    minHeight: s(110),
    flexDirection: 'row',
    justifyContent: 'center',
    gap: s(12),
    paddingVertical: s(16),
  },
  tile: { alignItems: 'center' },
  fireworks: { width: s(80), height: s(80) },
  icon: { position: 'absolute', top: s(24), width: s(32), height: s(32) },
  name: { marginTop: s(6), fontSize: s(14), color: colors.primary },
  button: { width: s(220), height: s(44) },
  note: { marginTop: s(10), fontSize: s(12), color: colors.primary },
});
