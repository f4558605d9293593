import { StyleSheet, View } from 'react-native';

import { getCouponRush, getIssueApp, type CouponIssue } from '@/api/coupons';
import { successOf } from '@/api/endpoint';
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

const SLOTS = [
  { activityNo: 'AC165077280841933209620230425', logo: 'changAnIcon', picture: 'CNcar' },
  { activityNo: 'AC165077299492744806420230425', logo: 'busIcon', picture: 'bus' },
] as const;

/** This endpoint counts a discount in finer steps than the others. */
const SCALE_UNIT = 100;

/** In the order of their slots. One that fails alone is left out. */
async function loadIssues(): Promise<(CouponIssue | null | undefined)[] | undefined> {
  const asking = SLOTS.map(({ activityNo }) => successOf(getIssueApp({ activityNo })));
  const answers = await Promise.all(asking);
  return answers.some(Boolean) ? answers.map((answer) => answer?.data) : undefined;
}

/** Two fixed coupons, each of its own company. */
export function CouponsActivityPage2() {
  const issues = useLoad(loadIssues);
  return (
    <AdvertFrame
      title="活动主页"
      of={issues}
      isNone={(loaded) => !loaded.some((issue) => issue?.activityName)}
    >
      {(loaded) =>
        SLOTS.map((slot, at) => {
          const issue = loaded[at];
          return issue?.activityName ? (
            <CompanyIssue key={slot.activityNo} issue={issue} {...slot} />
          ) : null;
        })
      }
    </AdvertFrame>
  );
}

type CompanyProps = Omit<(typeof SLOTS)[number], 'activityNo'> & { issue: CouponIssue };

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
  const id = issue.issueAppVo?.issueAppId;
  const grab = async (issueAppId: Numeric) => {
    const answer = await screen.answer(successOf(getCouponRush({ issueAppId })));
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
