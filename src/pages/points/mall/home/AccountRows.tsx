/*
 * Shows a notice of waiting orders, when there are some, and a row with the rider's points that
 * leads to their details. Both figures load independently through `useExtra`, each with its own
 * reload, so one can be missing while the other is shown. The event 'pointsMallGoBack' reloads
 * both.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { userOrderCount } from '@/api/mall';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { Button } from '@/components/Button';
import { useExtra } from '@/components/loaded/useExtra';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { loadPoints } from '../../loadPoints';
import { asRider } from '../asRider';
import { openIn, type Mall } from '../Mall';
import { looks, PALE_RED } from '../../parts/looks';
import { TextLink } from '../../parts/TextLink';

/**
 * Tells failure from an empty answer: without a successful answer the result is undefined, while
 * success without data counts as 0.
 */
async function countOrders({ section }: Mall): Promise<number | undefined> {
  const answer = await successOf(asRider(section).then(userOrderCount));
  return answer && (answer.data ?? 0);
}

/** The orders that wait for the rider, and the points to spend. */
export function AccountRows({ mall }: { mall: Mall }) {
  // `useCallback` keeps the loader the same function while `mall` stays the same. The starting
  // value 0 keeps the notice hidden until a larger count arrives.
  const [orderCount, reloadCount] = useExtra(
    useCallback(() => countOrders(mall), [mall]),
    0,
  );
  // Starts as undefined and not 0, so that unknown points read "--" and a rider who has none sees
  // a true 0.
  const [myPoints, reloadPoints] = useExtra(loadPoints, undefined);
  useEvent('pointsMallGoBack', () => {
    // The two reloads run side by side, and neither waits for the other.
    void reloadCount();
    void reloadPoints();
  });

  // Serves as the visible text and as the button's label, so that both name the same number.
  const waiting = `当前有${orderCount}个订单待处理`;
  return (
    <>
      {orderCount > 0 && (
        <Button
          label={waiting}
          onPress={() => openIn(mall, 'orders', { tab: 'waiting' })}
          style={styles.waiting}
        >
          <Tag text=" ! " colour={colors.primary} />
          <Text style={[looks.text, looks.accent]}>{waiting}</Text>
        </Button>
      )}
      <View style={[looks.card, styles.points]}>
        <Text style={looks.name}>我的积分</Text>
        <TextLink
          text={`${myPoints ?? '--'} ＞`}
          label={myPoints === undefined ? '积分明细' : `${myPoints}积分，积分明细`}
          size={17}
          onPress={() => routerHelper.navigate('IntegralDetails')}
        />
      </View>
    </>
  );
}

/**
 * The points row spreads its two parts to the edges, so the figure stays on the right whatever its
 * length.
 */
const styles = StyleSheet.create({
  waiting: {
    minHeight: s(40),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    marginBottom: s(8),
    paddingHorizontal: s(15),
    backgroundColor: PALE_RED,
  },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: s(15),
    marginBottom: s(4),
  },
});
