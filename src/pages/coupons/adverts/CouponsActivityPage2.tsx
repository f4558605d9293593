/*
 * Shows two fixed coupons, each with its company's logo, picture and rules, and lets the rider
 * grab them. Each slot has a loader of its own, and the page folds both load states into the
 * single one that AdvertFrame takes. Slots, loads and issues are matched by index, so their order
 * must stay the same. A grab is sent from the offer inside each block.
 */
import { StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { getCouponRush, getIssueApp, type CouponIssue } from '@/api/coupons';
import type { Numeric } from '@/api/numeric';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { useLoad } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { toastUtil } from '@/components/overlay/toast';
import { PillButton } from '@/components/Pill';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { validUntil, withKind, worthOf } from '../shared/couponTexts';
import { Figure } from '../shared/CouponWorth';
import { PictureBox } from '../shared/PictureBox';

import { AdvertFrame, RulesBox } from './AdvertFrame';

/** One without a name is not shown. */
const askIssue = (activityNo: string) => async (): Promise<CouponIssue | null | undefined> => {
  const answer = await successOf(getIssueApp({ activityNo }));
  // A missing answer is passed on as it is, so that a failed request stays distinct from null,
  // which says that the answer came but had no named coupon.
  return answer && (answer.data?.activityName ? answer.data : null);
};

/**
 * The loaders are made once, outside the component, so each render hands the same functions to
 * useLoad. The const assertion keeps the picture names as literal types, which lets them index the
 * image table.
 */
const SLOTS = [
  { load: askIssue('AC165077280841933209620230425'), logo: 'changAnIcon', picture: 'CNcar' },
  { load: askIssue('AC165077299492744806420230425'), logo: 'busIcon', picture: 'bus' },
] as const;

/** This endpoint counts a discount in finer steps than the others. */
const SCALE_UNIT = 100;

/** Two fixed coupons, each of its own company. One that fails alone is left out. */
export function CouponsActivityPage2() {
  // Hooks must run in the same number and order on each render, so a third slot needs a third call
  // here.
  const loads = [useLoad(SLOTS[0].load), useLoad(SLOTS[1].load)] as const;
  // Null stands for loading, failed and nameless alike; the states themselves are read again
  // below.
  const issues = loads.map(({ now }) => (now.state === 'there' ? now.value : null));
  const isNone = !issues.some(Boolean);
  const find = (state: string) => loads.find(({ now }) => now.state === state);
  // Picks the state that speaks for both. One coupon there and one still loading gives 'there', so
  // the first shows at once. With no coupon yet and one loading, it is 'loading'. If one failed
  // and the other came back nameless, it is 'there' with isNone true. If both failed, the first
  // failure is shown.
  const { now } = (isNone && find('loading')) || find('there') || loads[0];
  return (
    <AdvertFrame
      title="活动主页"
      of={{ now, reload: () => loads.forEach(({ reload }) => void reload()) }}
      isNone={() => isNone}
    >
      {() =>
        SLOTS.map(({ logo, picture }, at) => {
          // Null is returned as it is and draws nothing, so the other coupon moves up.
          const issue = issues[at];
          return issue && <CompanyIssue key={logo} {...{ issue, logo, picture }} />;
        })
      }
    </AdvertFrame>
  );
}

/**
 * Derived from the slots, so a picture name added there is accepted here without a change.
 */
type CompanyProps = Omit<(typeof SLOTS)[number], 'load'> & { issue: CouponIssue };

function CompanyIssue({ issue, logo, picture }: CompanyProps) {
  return (
    <>
      <PictureBox source={imgs.Coupons.mainBg} style={styles.block}>
        <View style={styles.company}>
          <Mark source={imgs.Coupons[logo]} width={s(24)} />
          <Text style={styles.title} role="heading">
            {withKind(issue.companyName, issue)}
          </Text>
        </View>
        <Mark source={imgs.Coupons[picture]} width={s(315)} height={s(120)} />
        <Offer issue={issue} />
      </PictureBox>
      <RulesBox html={issue.actDesc?.roleDesc} isHeaded />
    </>
  );
}

function Offer({ issue }: { issue: CouponIssue }) {
  const screen = useScreenLife();
  const worth = worthOf(issue, SCALE_UNIT);
  // Only null or undefined counts as having no id. The button then turns dark and gets no press
  // handler.
  const id = issue.issueAppVo?.issueAppId;
  // The toast depends on a successful answer. Nothing is loaded again afterwards, so the offer
  // looks the same after a grab.
  const grab = async (issueAppId: Numeric) => {
    const answer = await screen.whileOpen(successOf(getCouponRush({ issueAppId })));
    if (answer) toastUtil.success('领取成功');
  };
  return (
    <View style={styles.offer}>
      {worth && (
        <PictureBox source={imgs.Coupons.couponsbg} style={styles.face}>
          <Figure worth={worth} size={s(26)} colour={colors.surface} />
          {!!worth.threshold && <Text style={styles.threshold}>{worth.threshold}</Text>}
        </PictureBox>
      )}
      <View style={styles.texts}>
        <Text style={styles.name}>{issue.activityName}</Text>
        <Text style={styles.validity}>{validUntil(issue)}</Text>
        <View style={styles.grab}>
          <PillButton
            text="立即领取"
            label={`立即领取，${issue.activityName}`}
            tone={id == null ? 'dark' : 'red'}
            onPress={id == null ? undefined : () => grab(id)}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: s(345), gap: s(8), marginTop: s(12), padding: s(15) },
  company: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  title: { flex: 1, fontSize: s(17), fontWeight: 'bold' },
  offer: {
    flexDirection: 'row',
    gap: s(12),
    padding: s(10),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  face: { width: s(96), minHeight: s(80), alignItems: 'center', justifyContent: 'center' },
  threshold: { fontSize: s(12), color: colors.surface },
  texts: { flex: 1, gap: s(2) },
  name: { fontSize: s(16), fontWeight: 'bold' },
  validity: { fontSize: s(12), color: colors.faintText },
  grab: { alignItems: 'flex-end', marginBottom: -s(8) },
});
