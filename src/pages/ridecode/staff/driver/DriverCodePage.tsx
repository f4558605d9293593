/*
 * First finds out whether the rider is logged in and which driver record the phone holds, then
 * shows the driver's code or leaves for the login page. `useCode` supplies the chosen tab, the
 * code, its error state and the last sign event. That one tab value picks the backgrounds, the
 * marked tab and the event card, so they change together. The tabs and the refresh button only
 * call back into `code`.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { DriverRecord } from '@/api/userRecord';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { useScreenLife } from '@/app/useScreenLife';
import { useCode } from '@/codes/useCode';
import { brighten } from '@/codes/whileShown';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { HeaderAction } from '../HeaderAction';
import { StaffCard } from '../StaffCard';
import { StaffCodePanel } from '../StaffCodePanel';

import { driverCode, nothingYet, type TabType } from './driverCode';
import { SignEventCard } from './SignEventCard';

const TITLE = '司机签到码';

const { qr_bj, qt_bj, sj_qrbj, sj_qtbj } = imgs.driverCode;
/**
 * Keyed by tab type: 1 signs in, 2 signs out. Type 2, for instance, puts `qt_bj` behind the page
 * and `sj_qtbj` behind the card.
 */
const grounds = { 1: { page: qr_bj, card: sj_qrbj }, 2: { page: qt_bj, card: sj_qtbj } };

/** The code that signs a driver in for duty, or out again. */
export function DriverCodePage() {
  // Undefined means still being checked, while `{ driver: null }` means logged in without a stored
  // record. The wrapping object keeps these two apart.
  const [rider, setRider] = useState<{ driver: DriverRecord | null }>();
  const screen = useScreenLife();
  useEffect(() => {
    // The phone keeps the last driver's record after a logout.
    const known = Promise.all([isUserLogin(), store.get('driverUserInfo')]);
    // Both answers are awaited together, so a record left from an earlier login is never shown
    // before the login is confirmed.
    void screen.whileOpen(known).then(([isLoggedIn, driver]) => {
      if (isLoggedIn) setRider({ driver });
      else screen.leave(() => routerHelper.replace({ name: 'LoginPage' }));
    });
  }, [screen]);
  // Until the check ends only the header shows. `DriverCode` isn't mounted before that, so its
  // `useCode` doesn't start for a rider who is sent to log in.
  return rider ? <DriverCode driver={rider.driver} /> : <MyHeader title={TITLE} />;
}

/**
 * With a null `driver` the code still shows: the card gets undefined fields and falls back to the
 * placeholder and bare captions.
 */
function DriverCode({ driver }: { driver: DriverRecord | null }) {
  const { bottom } = useSafeAreaInsets();
  const code = useCode(driverCode, nothingYet);
  const { tabType, signInInfo } = code;
  const ground = grounds[tabType];

  // Runs once per mount, and React takes what `brighten` returns as the cleanup for when the page
  // goes.
  useEffect(brighten, []);

  return (
    <View style={styles.page}>
      <MyHeader
        title={TITLE}
        rightView={
          <HeaderAction
            label="签到记录"
            onPress={() => routerHelper.navigate('DriverCodeRecordPage')}
          />
        }
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + s(16) }]}>
        <View style={styles.ground}>
          <Image source={ground.page} style={styles.picture} />
        </View>
        <SignTabs selected={tabType} onSelect={code.choose} />
        <StaffCard
          ground={ground.card}
          photo={driver?.driverImageUrl}
          placeholder={imgs.mine.driver_icon}
          name={driver?.driverName}
          staffNo={driver?.accountStaffNo}
          cardNo={driver?.accountNo}
        />
        <StaffCodePanel
          hex={code.qrCode}
          empty={code.iserr ? '获取二维码失败' : '正在获取二维码'}
          onRefresh={code.refresh}
        />
        {signInInfo && <SignEventCard tabType={tabType} event={signInInfo} />}
      </ScrollView>
    </View>
  );
}

/**
 * `as const` keeps the types as the literals 1 and 2. As plain numbers they wouldn't be accepted
 * by `onSelect`.
 */
const tabs = [
  { type: 1, label: '签到' },
  { type: 2, label: '签退' },
] as const;

/**
 * The tabs hold no selection of their own: `selected` comes back from `useCode` after `onSelect`.
 */
interface TabsProps {
  selected: TabType;
  onSelect: (type: TabType) => void;
}

/** They lie over the page's ground, which shows the chosen one as part of the page. */
const SignTabs = ({ selected, onSelect }: TabsProps) => (
  <View style={styles.tabs} role="tablist">
    {tabs.map(({ type, label }) => {
      // One comparison drives the spoken state, the text colour and the underline, so they agree.
      const isSelected = type === selected;
      return (
        <Button
          key={type}
          role="tab"
          label={label}
          selected={isSelected}
          onPress={() => onSelect(type)}
          style={styles.tab}
        >
          <Text style={[styles.label, isSelected && styles.selected]}>{label}</Text>
          <View style={[styles.underline, isSelected && styles.shown]} />
        </Button>
      );
    })}
  </View>
);

/**
 * The ground is placed absolutely inside the scrolled content, so it moves along with the cards
 * without pushing them down. It keeps the 375 to 667 shape at full width, and below it the
 * content's own colour shows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { flexGrow: 1, alignItems: 'center', gap: s(8), backgroundColor: '#F7DCDD' },
  ground: { position: 'absolute', top: 0, width: '100%', aspectRatio: 375 / 667 },
  picture: { width: '100%', height: '100%' },
  tabs: { alignSelf: 'stretch', flexDirection: 'row' },
  tab: { flex: 1, height: s(48), alignItems: 'center', justifyContent: 'center', gap: s(2) },
  label: { fontSize: s(16), fontWeight: 'bold', color: '#000000' },
  selected: { color: colors.surface },
  underline: { width: s(24), height: s(3), borderRadius: s(2) },
  shown: { backgroundColor: colors.surface },
});
