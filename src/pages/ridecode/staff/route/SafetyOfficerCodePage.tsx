import dayjs from 'dayjs';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { useCode } from '@/codes/useCode';
import { brighten } from '@/codes/whileShown';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';

import { BottomBar } from '../BottomBar';
import { GradientGround } from '../GradientGround';
import { OfficerHeader } from '../OfficerHeader';
import { StaffCard } from '../StaffCard';
import { dayScreenSize as s } from '../dayScreenSize';
import { dayOf } from '../wholeDays';

import { nothingYet, officerDay } from './officerDay';
import { RefreshButton } from './RefreshButton';
import { RouteList } from './RouteList';

/** A safety officer's day: which lines to ride, and on which ones to sign in yet. */
export function SafetyOfficerCodePage() {
  const day = useCode(officerDay, nothingYet);
  const { safetyEmployVo, plan } = day;
  useEffect(brighten, []);
  useReload(day.comeBack, { needsLogin: true });

  const signIn = () => {
    if (!plan?.length) toastUtil.message('暂无计划');
    else routerHelper.navigate({ name: 'SafetyOfficerQRCodePage', params: { safetyEmployVo } });
  };
  return (
    <View style={styles.page}>
      <OfficerHeader safetyEmployVo={safetyEmployVo} />
      <View style={styles.body}>
        <ScrollView contentContainerStyle={styles.content}>
          <GradientGround />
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
        </ScrollView>
        <RefreshButton onPress={day.refresh} />
      </View>
      <BottomBar label="去签到" onPress={signIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  body: { flex: 1 },
  /** The last line stays clear of the floating button. */
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: s(12),
    paddingTop: s(12),
    paddingBottom: s(76),
  },
  date: { fontSize: s(16), fontWeight: 'bold', color: colors.surface },
  panel: { width: s(343), borderRadius: s(12), backgroundColor: colors.surface },
});
