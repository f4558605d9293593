/*
 * Shows a filed refund application in full, read-only, and lets the rider withdraw it while its
 * status permits. Everything shown comes from the navigation parameters; the page does not ask the
 * server for the application again. The outcome stands on top, the form as it was filed follows,
 * and a successful withdrawal leads back to the screen before.
 */
import { StyleSheet, View } from 'react-native';

import { successOf } from '@/api/answers';
import { applyRefundCancle } from '@/api/card';
import { sameCode, type Numeric } from '@/api/numeric';
import type { RideRefundApplication } from '@/api/rideRefund';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { ListPage } from '@/components/ListPage';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import type { ApplicationParams } from '../shared/refundParams';
import { canWithdraw } from '../shared/refundStatuses';
import { kindNames, kindOf, payoutNames } from '../shared/refundWords';
import { CapNote, Field, fieldStyles, ReadOnlyField, Section } from '../shared/Section';
import { TripCard } from '../shared/TripFacts';

import { Outcome } from './Outcome';

type Filed = { filed: Partial<RideRefundApplication> };

/** A filed application. While it is under review it can be withdrawn. */
export function RefundApplyOrderDetailPage({ route: { params } }: ScreenProps<ApplicationParams>) {
  const screen = useScreenLife();
  // May be missing: outcome and form then draw from an empty object, and the withdraw button is
  // left out, as it needs an id.
  const application = params?.orderInfo;

  async function withdraw(id: Numeric): Promise<void> {
    // On failure the page stays as it is, with the button still there for another try.
    if (!(await screen.withProgress('', successOf(applyRefundCancle({ id }))))) return;
    // Waiting comes before going back, because goBack acts on whichever screen is in front at that
    // moment.
    await screen.untilInFront();
    routerHelper.goBack();
  }

  return (
    <ListPage title="退款申请订单">
      <Outcome application={application ?? {}} />
      <FiledForm filed={application ?? {}} />
      {application && canWithdraw(application.refundStatus) && (
        <UIButton
          title="撤销申请"
          onPress={() => withdraw(application.id)}
          containerStyle={styles.button}
        />
      )}
    </ListPage>
  );
}

function FiledForm({ filed }: Filed) {
  // A type without a known kind is shown as 定制公交. The card number appears for kind '2' alone.
  const kind = kindOf(filed.refundApplyTradeType);
  // The flag has two known values that steer several sections. With 1 there is a trip: its amount,
  // the cap note and a refund the same way it was paid. With 2 the refund goes to an Alipay
  // account, which is shown. Any other value leaves the account section without fields.
  const hasTrip = sameCode(filed.isTravelOrderNo, 1);
  // Gathers the filed fields under the names that the trip card expects. The largest refundable
  // amount doubles as the amount paid, and is left undefined without a trip so that the card does
  // not present it as a fare. A missing order number becomes a dash.
  const trip = {
    lineName: filed.lineName,
    paid: hasTrip ? filed.refundPayMaxMoney : undefined,
    outTradeNo: filed.outTradeNo || '-',
    ridingTime: filed.travelRidingTime,
    payTime: filed.travelPayTime,
    tradeType: filed.tradeType,
  };
  return (
    <View style={fieldStyles.sections}>
      <Section title="交易基本信息">
        <ReadOnlyField label="交易类型" value={kind ? kindNames[kind] : '定制公交'} />
        {kind === '2' && <ReadOnlyField label="卡号" value={filed.cardNo} />}
        <Field label="退款订单">
          <TripCard trip={trip} />
        </Field>
        <ReadOnlyField label="上车地点" value={filed.startStationName} />
        <ReadOnlyField label="下车地点" value={filed.endStationName} />
      </Section>
      <Section title="退款金额">
        <View accessible style={fieldStyles.box}>
          <Text style={fieldStyles.hint}>￥</Text>
          <Text style={fieldStyles.text}>{filed.refundPayMoney}</Text>
        </View>
        {hasTrip && <CapNote cap={filed.refundPayMaxMoney} />}
      </Section>
      <Section title="申请人信息">
        <ReadOnlyField label="申请人姓名" value={filed.applyUserName} />
        <ReadOnlyField label="联系方式" value={filed.applyUserPhone} />
      </Section>
      <Reason filed={filed} />
      <Section title="其他说明">
        {!!filed.applyUserUrl && (
          <RemoteImage
            alt="申请时上传的图片"
            source={filed.applyUserUrl}
            contentFit="contain"
            style={fieldStyles.photo}
          />
        )}
      </Section>
      <Section title="退款账户">
        {hasTrip && <ReadOnlyField label="退款方式" value={payoutNames.sameWay} />}
        {sameCode(filed.isTravelOrderNo, 2) && (
          <>
            <ReadOnlyField label="退款方式" value={payoutNames.alipay} />
            <ReadOnlyField label="支付宝账号" value={filed.refundPayAccount} />
          </>
        )}
      </Section>
    </View>
  );
}

/**
 * An empty reason leaves its field without a chip. An empty remark shows the prompt text in the
 * hint colours, so it does not pass for something the rider wrote.
 */
const Reason = ({ filed: { applyUserRefundDescribeName: reason, applyUserRemark } }: Filed) => (
  <Section title="退款信息">
    <Field label="退款原因">{!!reason && <Text style={styles.reason}>{reason}</Text>}</Field>
    <Field label="退款详情">
      <View style={[fieldStyles.box, fieldStyles.readOnly, styles.remark]}>
        <Text style={[fieldStyles.text, !applyUserRemark && fieldStyles.hint]}>
          {applyUserRemark || '请输入退款详情'}
        </Text>
      </View>
    </Field>
  </Section>
);

/**
 * The reason is a bordered text, and the hidden overflow makes its background follow the rounded
 * corners on iOS. The remark box keeps a minimum height, so a short or missing remark does not
 * shrink it.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
  reason: {
    alignSelf: 'flex-start',
    paddingHorizontal: s(16),
    paddingVertical: s(8),
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: s(6),
    overflow: 'hidden',
    fontSize: s(14),
    color: colors.primary,
    backgroundColor: '#F9E5E6',
  },
  remark: { minHeight: s(88), alignItems: 'flex-start', paddingVertical: s(10) },
});
