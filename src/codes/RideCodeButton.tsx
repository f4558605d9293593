/*
 * Draws a button that leads to the ride code and uses the time of the way there. A press starts
 * `prepareBusCode` first, then hands the navigation to `RealNameCheck` as a callback, so the
 * answers under way can be picked up through `askForChannels` and `askForCodes`.
 */
import { Image, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { prepareBusCode } from './busCalls';

async function openRideCode(): Promise<void> {
  // Not awaited: the requests run while the check goes on, and waiting for them here would lose
  // the head start.
  void prepareBusCode();
  await RealNameCheck(await store.get('userInfo'), () => routerHelper.navigate('RideCodePage'));
}

/** The last row of a list can be read above a button that floats at its corner. */
export const ROOM_FOR_BUTTON = s(80);

/** On screens about buses the code to get on with is always in reach. */
export function RideCodeButton({ atCorner = false }: { atCorner?: boolean }) {
  const { bottom } = useSafeAreaInsets();
  // `false` away from a corner, which a style array skips. With a bottom inset of 34 the button
  // floats 34 + `s(24)` above its parent's edge.
  const corner = atCorner && [styles.corner, { bottom: bottom + s(24) }];
  return (
    <Button label="乘车码" onPress={openRideCode} style={[styles.button, corner]}>
      <Image source={imgs.routedetail.erweima} style={styles.icon} />
      <Text style={styles.caption}>乘车码</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: s(92),
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(6),
    paddingHorizontal: s(10),
    borderRadius: s(22),
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  corner: { position: 'absolute', right: s(12) },
  icon: { width: s(22), height: s(22) },
  caption: { fontSize: s(14), color: colors.primary },
});
