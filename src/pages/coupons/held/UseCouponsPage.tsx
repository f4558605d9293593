/*
 * Shows one coupon with its code and leaves for the list once the coupon's use has ended. The page
 * builds a CouponUse from the route's coupon number and draws its observed view; an effect makes
 * the first refresh and the button makes the later ones. When the view gets an end state, a dialog
 * opens whose button tells the list to reload and goes back.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { eventBus } from '@/app/eventBus';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { CouponsCardTypeEnum } from '@/utils/enums';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import type { CouponsRoutes } from '../routes';
import { titleOf, validUntil } from '../shared/couponTexts';
import { CouponWorth } from '../shared/CouponWorth';
import { SmallPrint } from '../shared/SmallPrint';

import { CodeArea } from './CodeArea';
import { CouponUse } from './CouponUse';

/** The rules are a web page: the code comes first. */
const RULES_AFTER_MS = 1000;

/**
 * False at first, then true for good once the delay has passed. Only the text of the rules waits
 * for it; their heading is there from the start.
 */
function useRulesDue(): boolean {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), RULES_AFTER_MS);
    // A page left within the second must not have its state set afterwards.
    return () => clearTimeout(timer);
  }, []);
  return isDue;
}

/**
 * Opens the dialog when the end state turns from undefined into a value. The view keeps its first
 * end state, so the poll can't bring up a second dialog.
 */
function useEndDialog(endState: number | undefined): void {
  const screen = useScreenLife();
  useEffect(() => {
    // Compared with undefined and not by truthiness, so that a state of 0 would count as an end
    // too.
    if (endState === undefined) return;
    const backToList = () => {
      // UserCouponsPage listens for this event and reloads, so the list doesn't go on offering the
      // coupon under its old state.
      eventBus.emit('useCouponsCard');
      screen.goBack();
    };
    // A state without a text in the enum leaves the title at "此优惠券", where the template would
    // otherwise print "undefined".
    screen.ask({
      title: `此优惠券${CouponsCardTypeEnum[endState] ?? ''}`,
      buttons: [{ text: '返回', primary: true, onPress: backToList }],
    });
  }, [endState, screen]);
}

/** One coupon with the code that a merchant scans. */
export function UseCouponsPage({ route }: ScreenProps<CouponsRoutes['UseCouponsPage']>) {
  // Of the route's coupon only the number is used. Title, worth and validity come from the fetched
  // coupon, so the head stays empty until then. Without a number refresh returns at once, and the
  // code area stays at "failed".
  const use = useCloseable(() => new CouponUse(route.params?.couponsData?.couponNo));
  const view = useObserved(use.view);
  const { coupon } = view;
  const areRulesDue = useRulesDue();
  useEndDialog(view.endState);
  // The void matters: React takes what an effect returns for its cleanup, and refresh returns a
  // promise.
  useEffect(() => void use.refresh(), [use]);

  return (
    <View style={styles.page}>
      <MyHeader
        title="使用优惠券"
        titleStyle={styles.header}
        leftIconType="white"
        statusBarStyle="light-content"
      />
      <ScrollView>
        <View style={styles.card}>
          <View style={styles.head}>
            {coupon && (
              <>
                <Text style={styles.title}>{titleOf(coupon)}</Text>
                <CouponWorth coupon={coupon} colour={colors.primary} isLarge />
                <Text style={styles.small}>{validUntil(coupon)}</Text>
              </>
            )}
          </View>
          <View style={styles.code}>
            <CodeArea view={view} />
            <Button label="刷新" onPress={use.refresh} style={styles.refresh}>
              <Mark source={imgs.home.refreshIcon} width={s(16)} />
              <Text style={styles.refreshText}>刷新</Text>
            </Button>
            <Text style={styles.hint}>将此二维码展示给商家核销</Text>
          </View>
          <View style={styles.rules}>
            <View style={styles.heading}>
              <View style={styles.dot} />
              <Text style={styles.title} role="heading">
                使用说明
              </Text>
            </View>
            {areRulesDue && <SmallPrint html={coupon?.actDesc?.roleDesc} />}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The card's hidden overflow cuts the head's background to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primary },
  header: { color: colors.surface },
  card: {
    margin: s(15),
    marginTop: s(4),
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  /** High enough for the coupon: the code doesn't move when that comes. */
  head: {
    minHeight: s(148),
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    padding: s(12),
    backgroundColor: colors.background,
  },
  title: { fontSize: s(16), fontWeight: 'bold' },
  small: { fontSize: s(12), color: colors.secondaryText },
  code: { alignItems: 'center', paddingBottom: s(16) },
  refresh: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(16),
  },
  refreshText: { fontSize: s(14), color: colors.primary },
  hint: { fontSize: s(14), color: colors.secondaryText },
  rules: {
    marginHorizontal: s(16),
    paddingVertical: s(14),
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  dot: { width: s(6), height: s(6), borderRadius: s(3), backgroundColor: colors.primary },
});
