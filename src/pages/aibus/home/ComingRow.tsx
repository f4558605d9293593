/*
 * Shows one coming reservation as a card that opens its detail, with a countdown to departure
 * below the texts. The countdown's start is worked out from the plan and `loadedAt`, and its end
 * is reported through `onDeparture`. The card is spoken as one button label, built from the same
 * route data as the visible texts.
 */
import { StyleSheet, View } from 'react-native';

import type { UserPlan } from '@/api/driverlessRecords';
import { Button } from '@/components/Button';
import { CountdownTimer, type TimeLeft } from '@/components/CountdownTimer';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

import { openDetail } from '../reservations/openDetail';
import { homeRouteOf } from '../reservations/routeOf';
import { secondsToDeparture } from '../reservations/times';
import { StatusBadge } from '../shared/StatusBadge';
import { DigitBoxes } from '../shared/DigitBoxes';
import { EndRows, spokenEnds } from '../shared/EndRows';
import { look } from '../shared/look';

const boxes = (left: TimeLeft) => <DigitBoxes title="距上车还剩： " left={left} />;

interface Props {
  plan: UserPlan;
  /** Begins the count anew when it changes. */
  loadedAt: number;
  /**
   * Called when the countdown finishes; its result is ignored. A plan whose departure had already
   * passed at `loadedAt` gets no timer and never calls this, so a reload that returns it again
   * does not set off another.
   */
  onDeparture: () => unknown;
}

export function ComingRow({ plan, loadedAt, onDeparture }: Props) {
  const { name, ...ends } = homeRouteOf(plan);
  // Measured from the time of loading, not from now, so a later render with the same props gives
  // the same start.
  const seconds = secondsToDeparture(plan, loadedAt);
  return (
    <View style={styles.card}>
      {/* It lies under the texts, so that a blind rider reaches the countdown by itself. */}
      <Button
        label={`${name}，${spokenEnds(ends)}，待乘车`}
        onPress={() => openDetail(plan)}
        style={StyleSheet.absoluteFill}
      >
        <></>
      </Button>
      <View pointerEvents="none">
        <Unspoken style={look.card}>
          <Text style={look.name}>{name}</Text>
          <StatusBadge text="待乘车" isBlue />
          <EndRows {...ends} />
        </Unspoken>
        {seconds > 0 && (
          <CountdownTimer
            key={loadedAt}
            until={seconds}
            onFinish={onDeparture}
            format={boxes}
            style={styles.countdown}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: s(12), backgroundColor: colors.surface },
  countdown: { paddingHorizontal: s(14), paddingBottom: s(14) },
});
