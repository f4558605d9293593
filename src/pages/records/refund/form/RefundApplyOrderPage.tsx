/*
 * Draws the refund form and ties its fields to a single draft. `formVariant` works out from the
 * route's params which form this is, and `useSteps` pairs the draft with the actions made by
 * `formSteps`. The fields get the draft and `change`, and the amount, photo and submit controls
 * call further steps. With a trip, the ride is shown instead of asked for and its fare can be
 * claimed in one tap; without one, the rider describes the ride and names an account for the
 * payout.
 */
import { StyleSheet, View } from 'react-native';

import type { RefundReason } from '@/api/rideRefund';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useSteps } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { Chips } from '@/components/Chips';
import { ListPage } from '@/components/ListPage';
import { UIButton } from '@/components/UIButton';

import type { FormParams } from '../shared/refundParams';
import { RefundProgressStepper } from '../shared/RefundProgressStepper';
import { inReview } from '../shared/refundStatuses';
import { kindNames, payoutNames } from '../shared/refundWords';
import {
  CapNote,
  Field,
  fieldStyles,
  MarksRequired,
  ReadOnlyField,
  Section,
} from '../shared/Section';
import { TripCard } from '../shared/TripFacts';

import { TypedField } from './fields';
import { formSteps } from './formSteps';
import { formVariant } from './formVariant';
import { PhotoArea } from './PhotoArea';
import { noTexts, type DraftProps, type RefundDraft } from './RefundDraft';
import { RideFields } from './RideFields';

/** The application to get a ride's fare back. */
export function RefundApplyOrderPage({ route: { params } }: ScreenProps<FormParams>) {
  // `trip` comes from the variant and not straight from the params: by the form's tests, a
  // `selectedItem` that arrives with `selCard` '2' is still filed as a described ride.
  const variant = formVariant(params);
  const { kind, trip, photo } = variant;
  // The draft starts from `noTexts`, so each text input has a string from the first render, while
  // the reason and the photo stay undefined until chosen.
  const [draft, steps] = useSteps<RefundDraft, ReturnType<typeof formSteps>>(
    (screen, draw) => formSteps(screen, draw, variant),
    noTexts,
  );
  // Spread into the fields, so they all read and write the same draft.
  const form = { draft, change: steps.change };
  // Three places hang on `trip` and must agree with `applicationOf`: the ride fields, the payout
  // method and the account, which is filed only for a described ride. 全部退款 turns `trip.paid` into
  // text because the draft holds strings, so 2 becomes '2'. Leaving the amount field runs
  // `capAmount`, ahead of any check on submitting.
  return (
    <ListPage title="退款申请订单">
      <RefundProgressStepper position={1} finalLabel={inReview.finalLabel} />
      <MarksRequired value>
        <View style={fieldStyles.sections}>
          <Section title="交易基本信息">
            <ReadOnlyField label="交易类型" value={kindNames[kind]} />
            {trip ? (
              <Field label="退款订单">
                <TripCard trip={trip} />
              </Field>
            ) : (
              <RideFields {...form} isByCard={kind === '2'} />
            )}
            <TypedField {...form} name="startStationName" label="上车地点" />
            <TypedField {...form} name="endStationName" label="下车地点" />
          </Section>
          <Section title="退款金额">
            <TypedField
              {...form}
              name="refundPayMoney"
              label="退款金额"
              sign="￥"
              keypad="decimal"
              onBlur={steps.capAmount}
            />
            {trip && (
              <CapNote cap={trip.paid}>
                <Button
                  label="全部退款"
                  onPress={() => steps.change({ refundPayMoney: String(trip.paid) })}
                  style={fieldStyles.linkArea}
                  textStyle={fieldStyles.link}
                />
              </CapNote>
            )}
          </Section>
          <Section title="申请人信息">
            <TypedField {...form} name="applyUserName" label="申请人姓名" />
            <TypedField {...form} name="applyUserPhone" label="联系方式" keypad="tel" />
          </Section>
          <Section title="退款信息">
            <Reasons {...form} reasons={params?.refundTypeArr ?? []} />
            <TypedField {...form} name="applyUserRemark" label="退款详情" isOptional multiline />
          </Section>
          <Section title="其他说明">
            <Field label="其他说明">
              <PhotoArea subject={photo} photo={draft.fileUrl} onPress={steps.addPhoto} />
            </Field>
          </Section>
          <Section title="退款账户">
            <ReadOnlyField label="退款方式" value={payoutNames[trip ? 'sameWay' : 'alipay']} />
            {!trip && (
              <TypedField
                {...form}
                name="refundPayAccount"
                label="支付宝账号"
                placeholder="支付宝账号"
              />
            )}
          </Section>
        </View>
      </MarksRequired>
      <UIButton title="提交退款申请" onPress={steps.submit} containerStyle={styles.button} />
    </ListPage>
  );
}

/**
 * Carries the whole reason beside its label, so that choosing a chip gives back the object whose
 * id and name are filed.
 */
const asChip = (reason: RefundReason) => ({ label: reason.refundType, reason });

/**
 * `choices` and `chosen` are built anew on each render, so the chosen chip is never the same
 * object as its match in the list, only equal in content. Before a choice `chosen` is undefined,
 * and without reasons in the params `choices` is empty.
 */
const Reasons = ({ reasons, draft, change }: DraftProps & { reasons: RefundReason[] }) => (
  <Field label="退款原因">
    <Chips
      name="退款原因"
      fitted
      choices={reasons.map(asChip)}
      chosen={draft.selectedReason && asChip(draft.selectedReason)}
      onChoose={({ reason }) => change({ selectedReason: reason })}
    />
  </Field>
);

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
