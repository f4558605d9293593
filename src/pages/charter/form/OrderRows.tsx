/*
 * Lists what an order needs beside its trip: facts of the car and package, choices made on a
 * sheet, a remark typed in place, and things picked on screens of their own. The sheets and the
 * remark report through `onChange`. The picking rows only navigate, and what was picked shows once
 * the parent passes a `draft` that holds it.
 */
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { ClearableField } from '../parts/ClearableField';
import { UNCHOSEN } from '../openOrderForm';

import { EitherRow } from './EitherRow';
import { CAR_COUNT, type Hire, type OrderDraft } from './orderDraft';

interface Props {
  hire: Hire;
  draft: OrderDraft;
  /**
   * Gets just the field that changed, so the parent has to merge it into the draft and not replace
   * the draft with it.
   */
  onChange: (change: Partial<OrderDraft>) => void;
}

/**
 * `means` is what goes into the draft when the option is confirmed.
 */
const yesOrNo = [
  { label: '是', means: true },
  { label: '否', means: false },
];
/**
 * These answer `onPaper`, so 电子 means false and 纸质 means true.
 */
const invoiceKinds = [
  { label: '电子', means: false },
  { label: '纸质', means: true },
];

/** Everything of an order beside its trip. */
export function OrderRows({ hire: { car, baocheType }, draft, onChange }: Props) {
  // Each may be missing, and its row then shows `UNCHOSEN`. Turning the invoice off reports
  // `wantsInvoice` alone; the rows for its kind and its details leave the screen with it.
  const { passenger, coupon, invoice } = draft;
  return (
    <ListGroup>
      <ListRow label="行程套餐" value={`${baocheType.title} ${baocheType.desc ?? ''}`} />
      <ListRow label="车辆数量">
        <CarCount />
      </ListRow>
      <ListRow label="服务商" value={car.provider ?? ''} />
      <ListRow label="最多可载人数" value={String(car.seats_desc ?? '')} />
      <PickerRow
        label="联系人"
        picker="DZPassenger"
        chosen={passenger && `已选择：${passenger.name ?? ''}`}
      />
      <ListRow label="备注">
        <ClearableField
          label="备注"
          placeholder="填写您的特殊需求（选填）"
          onChangeText={(remarks) => onChange({ remarks })}
          style={styles.remarks}
        />
      </ListRow>
      <EitherRow
        label="是否接受高速公路通行费"
        options={yesOrNo}
        value={draft.acceptsTolls}
        onChange={(acceptsTolls) => onChange({ acceptsTolls })}
      />
      <PickerRow label="优惠券" picker="DZCoupon" chosen={coupon && `-${coupon.discount ?? ''}`} />
      <EitherRow
        label="是否开具发票"
        options={yesOrNo}
        value={draft.wantsInvoice}
        onChange={(wantsInvoice) => onChange({ wantsInvoice })}
      />
      {draft.wantsInvoice && (
        <>
          <EitherRow
            label="开具电子/纸质发票"
            options={invoiceKinds}
            value={draft.onPaper}
            onChange={(onPaper) => onChange({ onPaper })}
          />
          <PickerRow
            label="开票信息"
            picker="DZInvoice"
            chosen={invoice && `已选择：${invoice.custname ?? ''}`}
          />
        </>
      )}
    </ListGroup>
  );
}

interface PickerRowProps {
  label: string;
  /**
   * Names of routes, which are opened without parameters.
   */
  picker: 'DZPassenger' | 'DZCoupon' | 'DZInvoice';
  /**
   * Missing while nothing is chosen. The callers put words around the name, so a passenger without
   * a name still gives 已选择： and counts as chosen, where a bare empty name would not.
   */
  chosen?: string;
}

/**
 * The text decides both what the row says and whether it is drawn as chosen.
 */
const PickerRow = ({ label, picker, chosen }: PickerRowProps) => (
  <ListRow
    label={label}
    value={chosen ?? UNCHOSEN}
    chosen={!!chosen}
    onPress={() => routerHelper.navigate(picker)}
  />
);

/** A stepper that is at both of its ends. */
const CarCount = () => (
  <View style={styles.stepper}>
    <Text style={styles.step} aria-hidden>
      −
    </Text>
    <Text style={styles.count}>{CAR_COUNT}</Text>
    <Text style={styles.step} aria-hidden>
      +
    </Text>
  </View>
);

/**
 * The signs of the stepper have the colour of a placeholder, since they are plain texts that take
 * no press.
 */
const styles = StyleSheet.create({
  remarks: { minHeight: s(36), textAlign: 'right' },
  stepper: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  step: {
    width: s(28),
    borderRadius: s(6),
    overflow: 'hidden',
    fontSize: s(16),
    lineHeight: s(28),
    textAlign: 'center',
    color: colors.placeholder,
    backgroundColor: colors.background,
  },
  count: { width: s(36), fontSize: s(15), textAlign: 'center' },
});
