/*
 * Shows the time left until departure, for a waiting reservation only. The base is the number of
 * seconds left at `receivedAt`; the state holds just the phone's present time, renewed every
 * minute and on `upDateTimeOut`, and the distance between the two is taken off the base.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserPlan } from '@/api/driverlessRecords';
import { useEvent } from '@/app/useEvent';
import { splitSeconds } from '@/components/CountdownTimer';
import { Poll } from '@/utils/poll';
import { s } from '@/utils/scaleSize';

import { getOrderStatus } from '../reservations/reservation';
import { secondsToDeparture } from '../reservations/times';
import { DigitBoxes } from '../shared/DigitBoxes';
import { look } from '../shared/look';

const MINUTE_MS = 60_000;

/** From the server's clock at the answer, by the time that has passed on the phone since. */
export function DepartureCountdown({ plan, receivedAt }: { plan: UserPlan; receivedAt: number }) {
  const [now, setNow] = useState(receivedAt);
  useEvent('upDateTimeOut', () => setNow(Date.now()));
  useEffect(() => {
    const poll = new Poll(() => setNow(Date.now()), MINUTE_MS);
    poll.start();
    return () => poll.stop();
  }, []);

  const seconds = secondsToDeparture(plan, receivedAt);
  // Written as a negated comparison so that NaN is caught as well; `seconds <= 0` would let it
  // through.
  if (getOrderStatus(plan) !== 'waiting' || !(seconds > 0)) return null;
  // A new answer can move `receivedAt` past the `now` of the last tick, and the floor of 0 keeps
  // that from adding time. With 600 seconds left and 90,500 ms gone, 90 have passed and 510 are
  // shown.
  const passed = Math.floor(Math.max(0, now - receivedAt) / 1000);
  return (
    <View style={[look.row, styles.row]}>
      <DigitBoxes title="发车倒计时" left={splitSeconds(Math.max(0, seconds - passed))} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: s(29), paddingBottom: s(8) } });
