/*
 * Confirms that a refund application was submitted, with its main facts, some tips and a link to
 * the list of applications. What it says of the application comes from the route's `orderInfo`;
 * nothing is fetched for it here. `factsOf` turns that object into labelled rows, and the tips
 * come separately through `useRichText`. The rider leaves by 完成, which goes back, or by the link,
 * which replaces this page with the records.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { RideRefundApplication } from '@/api/rideRefund';
import { copyText } from '@/app/copyText';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { RichTextPart } from '@/app/richText/RichTextPart';
import { useRichText } from '@/app/richText/useRichText';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { EmptyPage } from '@/components/EmptyPage';
import { Facts, type Fact } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { payMethodobj } from '@/utils/enums';
import { s } from '@/utils/scaleSize';

import { onlyIf } from '../../detail/Detail';
import type { ApplicationParams } from '../shared/refundParams';
import { inReview } from '../shared/refundStatuses';
import { REVIEW_TIME } from '../shared/refundWords';
import { StatusTag } from '../shared/StatusTag';

/**
 * Shared by the full page and the empty one, so the heading is the same with and without params.
 */
const TITLE = '退款进度';
/**
 * A module constant, so `useRichText` gets the same object on every render.
 */
const TIPS = { name: 'app退款申请成功温馨提示', module: '智能助手', page: '退款申请' };

/**
 * Takes a partial application, because `orderInfo` may be missing. For `{}` the amount is a bare
 * `¥`, the rows for the order number and payment method drop out, and those for line and reason
 * stay without a value. The state row does not read the application: it shows `inReview` in
 * another colour. `payMethod` is turned into a string to serve as a key of `payMethodobj`.
 */
const factsOf = ({ outTradeNo, payMethod, ...filed }: Partial<RideRefundApplication>): Fact[] => [
  { label: '退款金额', value: `¥${filed.refundPayMoney ?? ''}`, colour: colors.primary },
  ...onlyIf(!!outTradeNo, { label: '行程单号', view: <TradeNo text={String(outTradeNo)} /> }),
  { label: '乘车线路', value: filed.lineName },
  { label: '退款原因', value: filed.applyUserRefundDescribeName },
  ...onlyIf(!!payMethod, { label: '支付方式', value: payMethodobj[String(payMethod)] }),
  { label: '当前状态', view: <StatusTag status={{ ...inReview, colour: '#FF9000' }} /> },
];

/** Stands in the place of the form once the application is filed. */
export function RefundProgressPage({ route: { params } }: ScreenProps<ApplicationParams>) {
  // Called before the check of `params`, since hooks must run in the same order on every render.
  const instructions = useRichText(TIPS);
  // Only missing params give the empty page; params without an `orderInfo` still draw the
  // confirmation, from `{}`.
  if (!params) return <EmptyPage title={TITLE} />;
  return (
    <ListPage title={TITLE} footer={<UIButton title="完成" onPress={routerHelper.goBack} />}>
      <View accessible style={styles.result}>
        <Image source={imgs.refund.tkjd_top_img} style={styles.picture} />
        <Text style={styles.title}>退款申请已提交</Text>
        <Text style={styles.small}>{`您的订单已进入审核阶段\n${REVIEW_TIME}`}</Text>
      </View>
      <Facts facts={factsOf(params.orderInfo ?? {})} card />
      <View style={styles.tips}>
        <View style={styles.row}>
          <Image source={imgs.refund.tips} style={styles.icon} />
          <Text role="heading" style={styles.tipsTitle}>
            温馨提示
          </Text>
        </View>
        <RichTextPart of={instructions} keepsPictures />
      </View>
      <Button
        label="查看退款记录"
        role="link"
        onPress={() => routerHelper.replace({ name: 'RefundApplyRecordPage' })}
        style={styles.link}
        textStyle={styles.linkText}
      />
    </ListPage>
  );
}

/**
 * The label adds 复制 to the number to tell what a press does, while the text shown is the number
 * alone, and just that is copied. `factsOf` may name this constant above its declaration because
 * it runs only on render, when the module has been evaluated.
 */
const TradeNo = ({ text }: { text: string }) => (
  <Button label={`${text}，复制`} onPress={() => copyText(text)} style={styles.row}>
    <Text style={styles.tradeNo}>{text}</Text>
    <Image source={imgs.refund.copy} style={styles.icon} />
  </Button>
);

/**
 * The negative vertical margin of `link` equals its padding, so the area to press grows by `s(12)`
 * above and below without pushing the layout apart. `row` and `tradeNo` may shrink, which keeps a
 * long number from crowding out the copy icon.
 */
const styles = StyleSheet.create({
  result: { alignItems: 'center', gap: s(6) },
  picture: { width: s(80), height: s(80) },
  title: { fontSize: s(18), fontWeight: 'bold', color: colors.primary },
  small: { fontSize: s(13), textAlign: 'center', color: colors.secondaryText },
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: s(6) },
  icon: { width: s(16), height: s(16) },
  tradeNo: { flexShrink: 1, fontSize: s(14), textAlign: 'right', color: '#000000' },
  tips: { gap: s(8), padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  tipsTitle: { fontSize: s(14), fontWeight: 'bold' },
  link: { alignSelf: 'center', padding: s(12), marginVertical: s(-12) },
  linkText: { fontSize: s(15), fontWeight: 'bold', color: colors.primary },
});
