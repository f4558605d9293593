/*
 * Shows a safety officer's card, the date and the lines of the day, with a button to sign in and
 * one to refresh. All data and both ways to reload come from one `day` object: `RouteList` gets it
 * whole, while the page itself needs the officer, the plan and the failure for the card and the
 * sign-in button.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { useCode } from '@/codes/useCode';
import { brighten } from '@/codes/whileShown';
import { animate } from '@/components/animate';
import { Button } from '@/components/Button';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { dayScreenSize as s } from '../dayScreenSize';
import { OfficerFrame } from '../officer/OfficerFrame';
import { dayOf } from '../signTimes';
import { StaffCard } from '../StaffCard';

import { nothingYet, officerDay } from './officerDay';
import { PLAN_FAILED, RouteList } from './RouteList';

/** A safety officer's day: which lines to ride, and on which ones to sign in yet. */
export function SafetyOfficerCodePage() {
  // Holds `nothingYet` at first, which is why the officer and the plan are read as possibly
  // missing below.
  const day = useCode(officerDay, nothingYet);
  const { safetyEmployVo, plan, hasFailed } = day;
  // Passed as the effect itself, so whatever it returns is what React takes as the clean-up. The
  // empty list makes it run at mount and not on later renders.
  useEffect(brighten, []);
  useReload(day.comeBack, { needsLogin: true });

  // Tells three states apart: a plan with lines leads to the code page and takes the officer
  // along, an empty plan says so, and no plan at all means a failure or a load still under way. A
  // plan from before a failed reload still lets the officer sign in.
  const signIn = () => {
    if (plan?.length)
      routerHelper.navigate({ name: 'SafetyOfficerQRCodePage', params: { safetyEmployVo } });
    else if (plan) toastUtil.message('暂无计划');
    else toastUtil.message(hasFailed ? PLAN_FAILED : '正在加载中');
  };
  return (
    <OfficerFrame
      safetyEmployVo={safetyEmployVo}
      contentStyle={styles.content}
      above={<RefreshButton onPress={day.refresh} />}
      label="去签到"
      onPress={signIn}
    >
      <Text style={styles.date}>{dayOf(dayjs())}</Text>
      <StaffCard
        ground={imgs.driverCode.sj_qtbj}
        photo={safetyEmployVo?.driverImageUrl}
        placeholder={imgs.mine.driver_icon2}
        name={safetyEmployVo?.safetyName}
        staffNo={safetyEmployVo?.accountSafetyNo}
        cardNo={safetyEmployVo?.accountNo}
      />
      <View style={styles.panel}>
        <RouteList {...day} />
      </View>
    </OfficerFrame>
  );
}

const TURN_MS = 800;

/** Floats over the page, and turns once when it is tapped. */
function RefreshButton({ onPress }: { onPress: () => void }) {
  // One value for as long as the button is mounted, so a render in the middle of a turn doesn't
  // restart it.
  const [turn] = useState(() => new Animated.Value(0));
  const press = async () => {
    // Starts the refresh at once; the turn runs its fixed time however long that takes.
    onPress();
    await animate(turn, 1, TURN_MS);
    // Back to the start for the next tap, unseen because a full turn looks like none.
    turn.setValue(0);
  };
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Button label="刷新" onPress={press} style={styles.refresh}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Text style={styles.mark}>↻</Text>
      </Animated.View>
    </Button>
  );
}

/**
 * Width and height alike, and halved for the radius, which gives a circle.
 */
const SIDE = s(48);

/**
 * The button reaches 16 + 48 = 64 up from the bottom, so the 76 of bottom padding leaves 12
 * between it and the last line. A larger `SIDE` needs more padding.
 */
const styles = StyleSheet.create({
  /** The last line stays clear of the floating button. */
  content: {
    gap: s(12),
    paddingTop: s(12),
    paddingBottom: s(76),
  },
  date: { fontSize: s(16), fontWeight: 'bold', color: colors.surface },
  panel: { width: s(343), borderRadius: s(12), backgroundColor: colors.surface },
  refresh: {
    position: 'absolute',
    right: s(16),
    bottom: s(16),
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  mark: { fontSize: s(26), lineHeight: s(30), color: colors.primary },
});
